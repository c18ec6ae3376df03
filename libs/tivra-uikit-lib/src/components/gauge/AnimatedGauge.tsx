import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { View } from '../primitives';
import { gaugePercentage } from './gaugePercentage';

const spring = { mass: 1.5, damping: 20, stiffness: 90, overshootClamping: true };

export interface AnimatedGaugeProps {
  /** A number, or a string that contains one. */
  progressValue?: number | string;
  totalValue?: number;
  /** In milliseconds. */
  animationDelay?: number;
  /** Colour values. */
  progressColor?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Progress bar. Has no label for screen readers, as the amounts are next to it. */
export function AnimatedGauge({
  progressValue,
  totalValue,
  animationDelay = 500,
  progressColor,
  backgroundColor,
  style,
}: AnimatedGaugeProps) {
  const { colors, borderRadii } = useTheme();
  const percentage = gaugePercentage(progressValue, totalValue);
  const filled = useSharedValue(0);
  const width = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));

  useEffect(() => {
    filled.set(withDelay(animationDelay, withSpring(percentage, spring)));
  }, [filled, percentage, animationDelay]);

  return (
    <View
      testID={`${testIdPrefix}animated-gauge`}
      height={8}
      marginVertical="spacing100"
      borderRadius="circle"
      style={[{ backgroundColor: backgroundColor ?? colors.grey200 }, style]}
    >
      <Animated.View
        testID={`${testIdPrefix}animated-gauge-progress-bar`}
        style={[
          {
            height: 8,
            borderRadius: borderRadii.circle,
            backgroundColor: progressColor ?? colors.successForegroundBalanced,
          },
          width,
        ]}
      />
    </View>
  );
}
