import { useReducedMotion } from 'react-native-reanimated';

type Animated = 'opacity' | 'transform' | 'backgroundColor' | 'borderColor' | 'width' | 'left';

/** Lets an animated view run to each new value of these properties, unless people ask for less. */
export function useTransition(duration: number, ...properties: Animated[]) {
  const isReduced = useReducedMotion();
  return { transitionProperty: properties, transitionDuration: isReduced ? 0 : duration };
}
