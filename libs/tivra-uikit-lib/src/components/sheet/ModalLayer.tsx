import { useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

import type { ModalLayerProps } from './ModalLayer.types';

/** Lies over the whole app. */
export function ModalLayer({ onShow, testID, children }: ModalLayerProps) {
  const show = useEffectEvent(() => onShow?.());
  useEffect(() => show(), []);
  return createPortal(
    <View testID={testID} style={styles.layer}>
      {children}
    </View>,
    document.body,
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
