import { createPortal } from 'react-dom';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { ModalLayerProps } from './ModalLayer.types';

/** Covers the whole app. */
export function ModalLayer({ children }: ModalLayerProps) {
  return createPortal(
    <SafeAreaProvider style={styles.layer}>{children}</SafeAreaProvider>,
    document.body,
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
