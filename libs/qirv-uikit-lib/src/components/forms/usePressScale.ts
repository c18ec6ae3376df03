import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** A control that gives way a little under the finger. */
export function usePressScale(pressedScale: number) {
  const isPressed = useSharedValue(false);
  const scaleStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isPressed.get() ? pressedScale : 1) }],
  }));
  return {
    scaleStyle,
    onPressIn: () => isPressed.set(true),
    onPressOut: () => isPressed.set(false),
  };
}
