import { View, type ViewStyle } from 'react-native';

import type { TransitionViewProps } from './TransitionView.types';

const isReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** A browser does this by itself: the welcome screen need not wait for the library of animations. */
export function TransitionView({ duration, properties, style, ...rest }: TransitionViewProps) {
  const transition = {
    transitionProperty: properties.join(', '),
    transitionDuration: isReduced() ? '0s' : `${duration}ms`,
  } as ViewStyle;
  return <View {...rest} style={[transition, style]} />;
}
