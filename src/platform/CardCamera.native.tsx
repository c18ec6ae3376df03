import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { extractTextFromImage } from 'expo-text-extractor';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { CardCameraProps } from '@/platform/CardCamera.types';

export type { CardCameraRef } from '@/platform/CardCamera.types';

export function CardCamera({ ref, hasFlash, onMissing }: CardCameraProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    readLines: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 1 });
      if (!photo) return undefined;
      try {
        const texts = await extractTextFromImage(photo.uri);
        return texts.flatMap((text) => text.split('\n')).map((line) => line.trim());
      } finally {
        new File(photo.uri).delete();
      }
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      flash={hasFlash ? 'on' : 'off'}
      onMountError={onMissing}
      style={StyleSheet.absoluteFill}
    />
  );
}
