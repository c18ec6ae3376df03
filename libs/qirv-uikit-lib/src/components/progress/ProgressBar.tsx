import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { useTheme } from '../../theme';

export interface ProgressBarProps {
  /** From 0 to 100. */
  percentage?: number;
  color?: string;
}

/** Only the fill; the parent draws the track. */
export function ProgressBar({ percentage = 0, color }: ProgressBarProps) {
  const { colors } = useTheme();
  const filled = useSharedValue(percentage);

  useEffect(() => {
    filled.set(withSpring(percentage));
  }, [filled, percentage]);

  const width = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));
  return (
    <Animated.View style={[{ height: '100%', backgroundColor: color ?? colors.brand }, width]} />
  );
}
