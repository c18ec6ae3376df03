import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '../../theme';
import type { SnackbarConfig } from './snackbarTypes';

const HIDDEN_OFFSET = -150;
const TOP_OFFSET = 10;
const SMALL_WIDTH = 64;
const MIN_WIDTH_WITH_TEXT = 76;

const moveSpring = { damping: 30, mass: 2, stiffness: 70 };
const resizeSpring = { damping: 13, mass: 1, stiffness: 40 };

/** Animates a snackbar's position, width and text. */
export function useSnackbarAnimations(isSmall: boolean, config?: SnackbarConfig) {
  const { spacing } = useTheme();
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const baseWidth = window.width - spacing.spacing300;
  const fromBottom = config?.fromBottom ?? false;
  const restingOffset = fromBottom ? (config?.spacingFromBottom ?? 0) : TOP_OFFSET;

  const translateState = useSharedValue(0);
  const offset = useSharedValue(HIDDEN_OFFSET);
  const width = useSharedValue(baseWidth);

  useAnimatedReaction(
    () => (translateState.get() === 1 ? restingOffset : null),
    (target, previous) => {
      if (target === previous || (target === null && previous == null)) return;
      offset.set(
        target === null
          ? withSpring(HIDDEN_OFFSET, moveSpring)
          : withSpring(target, { ...moveSpring, overshootClamping: true }),
      );
    },
    [restingOffset],
  );

  useEffect(() => {
    width.set(withSpring(isSmall ? SMALL_WIDTH : baseWidth, resizeSpring));
  }, [width, isSmall, baseWidth]);

  const translateStyleAnimated = useAnimatedStyle(() => ({
    ...(fromBottom ? { bottom: offset.get() } : { top: top + offset.get() }),
    width: width.get(),
    opacity: withTiming(translateState.get()),
  }));

  const textStyleAnimated = useAnimatedStyle(() => ({
    opacity: interpolate(
      width.get(),
      [SMALL_WIDTH, MIN_WIDTH_WITH_TEXT, baseWidth],
      [0, 0, 1],
      'clamp',
    ),
  }));

  return { translateState, translateStyleAnimated, textStyleAnimated };
}
