import type { ViewProps } from 'react-native';

export interface TransitionViewProps extends ViewProps {
  /** In milliseconds. */
  duration: number;
  /** What runs to each new value instead of jumping there. */
  properties: ('opacity' | 'transform')[];
}
