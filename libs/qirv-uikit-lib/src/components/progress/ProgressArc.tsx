import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle } from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface ProgressArcProps {
  /** The middle of the square drawing. */
  center: number;
  /** Measured to the middle of the stroke. */
  radius: number;
  thickness: number;
  /** From 0 to 1, beginning at the top. */
  progress: number;
  direction?: 'clockwise' | 'counter-clockwise';
  color: string;
}

/** The filled part of a ring. With a thickness of twice the radius, it is a pie. */
export function ProgressArc({
  center,
  radius,
  thickness,
  progress,
  direction = 'clockwise',
  color,
}: ProgressArcProps) {
  const length = 2 * Math.PI * radius;
  const filled = useSharedValue(progress);

  useEffect(() => {
    filled.set(withTiming(progress));
  }, [filled, progress]);

  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - filled.get()),
  }));

  const mirror = direction === 'clockwise' ? '' : ` translate(${2 * center} 0) scale(-1 1)`;
  return (
    <AnimatedCircle
      animatedProps={animatedProps}
      cx={center}
      cy={center}
      r={radius}
      stroke={color}
      strokeWidth={thickness}
      strokeDasharray={`${length} ${length}`}
      fill="none"
      transform={`${mirror} rotate(-90 ${center} ${center})`.trim()}
    />
  );
}
