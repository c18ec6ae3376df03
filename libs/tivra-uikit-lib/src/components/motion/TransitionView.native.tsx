import Animated from 'react-native-reanimated';

import type { TransitionViewProps } from './TransitionView.types';
import { useTransition } from './useTransition';

export function TransitionView({ duration, properties, style, ...rest }: TransitionViewProps) {
  const transition = useTransition(duration, ...properties);
  return <Animated.View {...rest} style={[transition, style]} />;
}
