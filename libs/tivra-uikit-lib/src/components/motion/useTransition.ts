import type { StyleProp, ViewStyle } from 'react-native';
import { type CSSTransitionProperties, useReducedMotion } from 'react-native-reanimated';

/** The style of a box that takes what `useTransition` gives. */
export type TransitionStyle =
  StyleProp<ViewStyle> | readonly (StyleProp<ViewStyle> | CSSTransitionProperties)[];

type Animated =
  | 'opacity'
  | 'transform'
  | 'backgroundColor'
  | 'borderColor'
  | 'width'
  | 'left'
  | 'fontSize'
  | 'lineHeight';

/** Lets an animated part run to each new value of these properties, unless people ask for less. */
export function useTransition<Property extends Animated>(
  duration: number,
  ...properties: Property[]
) {
  const isReduced = useReducedMotion();
  return { transitionProperty: properties, transitionDuration: isReduced ? 0 : duration };
}
