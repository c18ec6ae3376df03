import { View, type ViewStyle } from 'react-native';

import type { TransitionViewProps } from './TransitionView.types';

const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Uses CSS, so that the welcome screen doesn't have to wait for the animation library. */
export function TransitionView({ duration, properties, style, ...rest }: TransitionViewProps) {
  const transition = {
    transitionProperty: properties.join(', '),
    transitionDuration: prefersReducedMotion() ? '0s' : `${duration}ms`,
  } as ViewStyle;
  return <View {...rest} style={[transition, style]} />;
}
