import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';

import type { ModalLayerProps } from './ModalLayer.types';

/**
 * Covers the whole app, including sheets and native screens. Not a `Modal`, as iOS only shows one
 * at a time and silently ignores others. VoiceOver's escape gesture closes it.
 */
export function ModalLayer({ onRequestClose, children }: ModalLayerProps) {
  return (
    <FullWindowOverlay>
      <SafeAreaProvider
        initialMetrics={initialWindowMetrics}
        onAccessibilityEscape={onRequestClose}
        // As in a `Modal`. Unhandled touches would bubble up to what opened it, such as a card.
        onStartShouldSetResponder={() => true}
      >
        {children}
      </SafeAreaProvider>
    </FullWindowOverlay>
  );
}
