import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CardCameraProps } from '@/platform/CardCamera.types';
import { photos } from '@/platform/photos';

export type { CardCameraRef } from '@/platform/CardCamera.types';

/** A photo that the user chooses takes the place of the camera's. */
export function CardCamera({ ref }: CardCameraProps) {
  useImperativeHandle(ref, () => ({
    readLines: async () => {
      const photo = await photos.choose();
      if (!photo) return undefined;
      // Large, and seldom needed.
      const { readText } = await import('@/platform/browser/textReader');
      return readText(photo.uri);
    },
  }));
  return <View style={styles.frame} />;
}

const styles = StyleSheet.create({
  frame: {
    width: '80%',
    aspectRatio: 1.586,
    borderRadius: 16,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: '#FFFFFF',
  },
});
