import Animated from 'react-native-reanimated';

import { Icon } from '@qirv-uikit';

const arc =
  '<svg width="54" height="54" viewBox="0 0 54 54" fill="none" stroke="currentColor" ' +
  'stroke-width="5" stroke-linecap="round"><path d="M27 4a23 23 0 1 1-20 11.5"/></svg>';

const spin = {
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
};

/** Spinner for the camera pages. */
export const Spinner = () => (
  <Animated.View
    style={{
      animationName: spin,
      animationDuration: '1s',
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    }}
  >
    <Icon svg={arc} size={54} color="white" />
  </Animated.View>
);
