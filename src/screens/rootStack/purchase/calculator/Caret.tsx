import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useTheme } from '@tivra-uikit';

const BLINK = { duration: 700 };

export function Caret({ height }: { height: number }) {
  const { colors } = useTheme();
  const prefersReducedMotion = useReducedMotion();
  const phase = useSharedValue(1);

  useEffect(() => {
    if (!prefersReducedMotion) phase.set(withRepeat(withTiming(0, BLINK), -1, true));
  }, [prefersReducedMotion, phase]);

  const blink = useAnimatedStyle(() => ({ opacity: phase.get() < 0.5 ? 0 : 1 }));

  return (
    <Animated.View
      style={[
        blink,
        {
          width: 2,
          height,
          marginLeft: 2,
          borderRadius: 1,
          backgroundColor: colors.neutralForegroundBase,
        },
      ]}
    />
  );
}
