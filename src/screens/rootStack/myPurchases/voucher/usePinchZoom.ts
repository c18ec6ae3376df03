import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

const MAX_SCALE = 4;

/** Pinch to zoom, pan to move. The image always fills its frame. */
export function usePinchZoom({ width, height }: { width: number; height: number }) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const move = (byX: number, byY: number) => {
    'worklet';
    const hidden = (scale.get() - 1) / 2;
    x.set(clamp(x.get() + byX, -width * hidden, width * hidden));
    y.set(clamp(y.get() + byY, -height * hidden, height * hidden));
  };

  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => {
    scale.set(clamp(scale.get() * scaleChange, 1, MAX_SCALE));
    move(0, 0);
  });
  const pan = Gesture.Pan().onChange(({ changeX, changeY }) => move(changeX, changeY));

  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { gesture: Gesture.Simultaneous(pinch, pan), zoom };
}
