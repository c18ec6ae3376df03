import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CameraProps } from '@/platform/Camera.types';
import { photos } from '@/platform/photos';

export type { CameraRef } from '@/platform/Camera.types';

/** In browsers, the user picks a photo instead of taking one. */
export function Camera({ ref }: CameraProps) {
  useImperativeHandle(ref, () => ({ takePhoto: photos.choose }));
  return <View style={styles.frame} />;
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    inset: 24,
    borderRadius: 16,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: '#FFFFFF',
  },
});
