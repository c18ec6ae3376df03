import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const LARGEST = 4;

/** Two fingers enlarge a picture; it never gets smaller than its place. */
export function usePinchZoom() {
  const scale = useSharedValue(1);
  const scaleBefore = useSharedValue(1);

  const gesture = Gesture.Pinch()
    .onStart(() => {
      scaleBefore.set(scale.get());
    })
    .onUpdate((event) => {
      scale.set(Math.min(LARGEST, scaleBefore.get() * event.scale));
    })
    .onEnd(() => {
      if (scale.get() < 1) scale.set(withTiming(1));
    });

  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return { gesture, zoom };
}
