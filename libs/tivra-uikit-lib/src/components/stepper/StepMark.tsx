import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { useTheme } from '../../theme';

export function StepMark({ step, progress }: { step: number; progress: SharedValue<number> }) {
  const { colors } = useTheme();
  const { purple500: current, neutralBackgroundSoft: other } = colors;
  const mark = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(progress.get() - step), 1);
    return {
      width: interpolate(distance, [0, 1], [24, 8]),
      backgroundColor: interpolateColor(distance, [0, 1], [current, other]),
    };
  });
  return <Animated.View style={[{ height: 8, borderRadius: 4 }, mark]} />;
}
