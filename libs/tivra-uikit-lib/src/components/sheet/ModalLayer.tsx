import { useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

import type { ModalLayerProps } from './ModalLayer.types';

/** Lies over the whole app, which in a browser may be a phone's frame inside the page. */
export function ModalLayer({ onShow, testID, children }: ModalLayerProps) {
  const show = useEffectEvent(() => onShow?.());
  useEffect(() => show(), []);
  const frame = document.getElementById('phone') ?? document.body;
  return createPortal(
    <View testID={testID} style={styles.layer}>
      {children}
    </View>,
    frame,
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
