import type { ViewStyle } from 'react-native';

/** Carousel transition: the neighbouring items are scaled down and peek in by `peek` points. */
export const parallax =
  (width: number, peek: number) =>
  (offset: number): ViewStyle => {
    'worklet';
    const scale = 1 - 0.1 * Math.min(Math.abs(offset), 1);
    return { transform: [{ translateX: offset * (width - peek) }, { scale }] };
  };
