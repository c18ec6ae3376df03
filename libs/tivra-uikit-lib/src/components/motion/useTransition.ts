import type { StyleProp, ViewStyle } from 'react-native';
import { type CSSTransitionProperties, useReducedMotion } from 'react-native-reanimated';

/** A style that may contain the result of `useTransition`. */
export type TransitionStyle =
  StyleProp<ViewStyle> | readonly (StyleProp<ViewStyle> | CSSTransitionProperties)[];

type AnimatableProperty =
  | 'opacity'
  | 'transform'
  | 'backgroundColor'
  | 'borderColor'
  | 'width'
  | 'left'
  | 'fontSize'
  | 'lineHeight';

/** Animates changes of these style properties, unless the user prefers reduced motion. */
export function useTransition<Property extends AnimatableProperty>(
  duration: number,
  ...properties: Property[]
) {
  const prefersReducedMotion = useReducedMotion();
  return {
    transitionProperty: properties,
    transitionDuration: prefersReducedMotion ? 0 : duration,
  };
}
