import type { ViewProps } from 'react-native';

export interface TransitionViewProps extends ViewProps {
  /** In milliseconds. */
  duration: number;
  /** The style properties to animate. */
  properties: ('opacity' | 'transform')[];
}
