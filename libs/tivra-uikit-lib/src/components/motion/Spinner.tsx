import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useTheme, type ColorName } from '../../theme';
import { Icon } from '../primitives/Icon';

interface SpinnerProps {
  size: number;
  color: ColorName;
  /** Colour of the rest of the ring. */
  trackColor: ColorName;
}

/** Indeterminate progress indicator. */
export function Spinner({ size, color, trackColor }: SpinnerProps) {
  const { colors } = useTheme();
  const prefersReducedMotion = useReducedMotion();
  return (
    <Animated.View style={prefersReducedMotion ? undefined : rotation}>
      <Icon svg={ring(colors[trackColor])} size={size} color={color} />
    </Animated.View>
  );
}

const rotation = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const ring = (trackColor: string) =>
  `<svg viewBox="0 0 16 16" fill="none" xmlns="http://www.w3.org/2000/svg"><circle cx="8" cy="8" r="7.5" stroke="${trackColor}"/><path d="M8 .5A7.5 7.5 0 0 1 15.5 8" stroke="currentColor" stroke-linecap="round"/></svg>`;
