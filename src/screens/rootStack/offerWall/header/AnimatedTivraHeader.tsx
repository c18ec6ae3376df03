import { useContext, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';

import { DefaultTivraHeader } from '@/shared/headers';
import { ThemeContext } from '@qirv-uikit';

export const DEFAULT_MAIN_HEADER_HEIGHT = 48;

export interface AnimatedTivraHeaderProps {
  title: string;
  animatedHeaderRightComponent?: ReactNode;
  goBackCallback?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A title bar that collapses as the user scrolls down. No screen uses it yet. */
export function AnimatedTivraHeader({
  title,
  animatedHeaderRightComponent,
  goBackCallback,
  style,
}: AnimatedTivraHeaderProps) {
  const { isHeaderCollapsed } = useContext(ThemeContext);
  const progress = useDerivedValue(() =>
    withSpring(isHeaderCollapsed.get() ? 0 : 1, { overshootClamping: true }),
  );
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: -DEFAULT_MAIN_HEADER_HEIGHT * (1 - progress.get()) }],
  }));
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return (
    <Animated.View style={[styles.bar, style, slide]}>
      <Animated.View style={[styles.row, fade]}>
        <DefaultTivraHeader
          title={title}
          goBackCallback={goBackCallback}
          options={{ headerRight: () => animatedHeaderRightComponent }}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 100,
    width: '100%',
    backgroundColor: 'white',
  },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
});
