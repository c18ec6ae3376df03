import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { type ColorName, useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';
import { Icon } from '../primitives';

export interface SwipeButtonProps {
  /** 32 points wide. */
  svg: string;
  svgColor?: ColorName;
  color?: ColorName;
  onPress?: () => void;
  'aria-label'?: string;
}

/** An action behind a swiped row; the caller closes the row. */
export function SwipeButton({
  svg,
  svgColor = 'neutralForegroundReverseBase',
  color = 'interactiveBackgroundReverseBalanced',
  onPress,
  'aria-label': label,
}: SwipeButtonProps) {
  const { colors } = useTheme();
  const transition = useTransition(120, 'transform');
  return (
    <Pressable role="button" aria-label={label} onPress={onPress}>
      {({ pressed }) => (
        <Animated.View
          style={[
            transition,
            styles.disc,
            { backgroundColor: colors[color], transform: [{ scale: pressed ? 0.92 : 1 }] },
          ]}
        >
          <Icon svg={svg} size={32} color={svgColor} />
        </Animated.View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
