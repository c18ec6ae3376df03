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

const HIDDEN = -150;
const BELOW_TOP = 10;
const SMALL_WIDTH = 64;
const MESSAGE_GONE_BELOW = 76;

const travel = { damping: 30, mass: 2, stiffness: 70 };
const resize = { damping: 13, mass: 1, stiffness: 40 };

/** Animates a snackbar's position, width and text. */
export function useSnackbarAnimations(isSmall: boolean, config?: SnackbarConfig) {
  const { spacing } = useTheme();
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const baseWidth = window.width - spacing.spacing300;
  const fromBottom = config?.fromBottom ?? false;
  const restingPlace = fromBottom ? (config?.spacingFromBottom ?? 0) : BELOW_TOP;

  const translateState = useSharedValue(0);
  const progress = useSharedValue(HIDDEN);
  const width = useSharedValue(baseWidth);

  useAnimatedReaction(
    () => (translateState.get() === 1 ? restingPlace : null),
    (target, previous) => {
      if (target === previous || (target === null && previous == null)) return;
      progress.set(
        target === null
          ? withSpring(HIDDEN, travel)
          : withSpring(target, { ...travel, overshootClamping: true }),
      );
    },
    [restingPlace],
  );

  useEffect(() => {
    width.set(withSpring(isSmall ? SMALL_WIDTH : baseWidth, resize));
  }, [width, isSmall, baseWidth]);

  const translateStyleAnimated = useAnimatedStyle(() => ({
    ...(fromBottom ? { bottom: progress.get() } : { top: top + progress.get() }),
    width: width.get(),
    opacity: withTiming(translateState.get()),
  }));

  const textStyleAnimated = useAnimatedStyle(() => ({
    opacity: interpolate(
      width.get(),
      [SMALL_WIDTH, MESSAGE_GONE_BELOW, baseWidth],
      [0, 0, 1],
      'clamp',
    ),
  }));

  return { translateState, translateStyleAnimated, textStyleAnimated };
}
