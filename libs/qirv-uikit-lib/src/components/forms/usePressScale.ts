import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** Shrinks a control slightly while it is pressed. */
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
