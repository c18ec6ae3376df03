import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { View, type ViewProps } from '../primitives';

export interface HeaderProps extends ViewProps {
  /** Shows the line along the bottom edge. */
  divider?: boolean;
}

export function Header({ divider = false, children, ...rest }: HeaderProps) {
  const { colors } = useTheme();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(divider ? 1 : 0) }));
  return (
    <View testID={testId('header')} minHeight={24} width="100%" {...rest}>
      <Animated.View style={[styles.divider, { backgroundColor: colors.grey200 }, fade]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { position: 'absolute', bottom: 0, width: '100%', height: 1, zIndex: 100 },
});
