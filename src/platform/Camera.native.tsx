import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet } from 'react-native';

import type { CameraProps } from '@/platform/Camera.types';
import { readFileSize } from '@/platform/fileSize';
import { foreground } from '@/platform/foreground';
import { system } from '@/platform/system';

export type { CameraRef } from '@/platform/Camera.types';

/** Most cameras start within a second. One in use by another app never does, without an error. */
const START_TIMEOUT = 8000;

/** Some Android phones take photos that exceed the app's memory. This is an iPhone's size. */
const PICTURE_SIZE = system.os === 'android' ? '4096x3072' : undefined;

/** 2x: a card fills the picture from 20 cm away. Most iPhones can't focus on anything closer. */
const CARD_ZOOM = system.os === 'ios' ? 0.17 : 0;

const isBehind = () => foreground.get() === 'background';

/** Remounts the camera on each return to the app: iOS doesn't report when it is ready again. */
export function Camera(props: CameraProps) {
  return useSyncExternalStore(foreground.subscribe, isBehind) ? null : <LiveCamera {...props} />;
}

function createEvent() {
  let happen: () => void = () => undefined;
  const hasHappened = new Promise<void>((resolve) => (happen = resolve));
  return { happen, hasHappened };
}

/** Copies an iPhone's photo with rotated pixels: the original only has metadata to say so. */
async function rotateUpright(uri: string, compress: number): Promise<string> {
  try {
    const photo = await ImageManipulator.manipulate(uri).renderAsync();
    return (await photo.saveAsync({ compress, format: SaveFormat.JPEG })).uri;
  } finally {
    new File(uri).delete();
  }
}

function LiveCamera({ ref, hasFlash, isForCard = false, onMissing }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const [start] = useState(createEvent);
  const [end] = useState(createEvent);
  const [hasStarted, setHasStarted] = useState(false);
  const miss = useEffectEvent(onMissing);

  useEffect(() => {
    const timer = setTimeout(() => miss(), START_TIMEOUT);
    void start.hasHappened.then(() => clearTimeout(timer));
    return () => {
      clearTimeout(timer);
      end.happen();
    };
  }, [start, end]);

  // After the zoom has been applied, so that it also affects a photo that was requested early.
  useEffect(() => {
    if (hasStarted) start.happen();
  }, [hasStarted, start]);

  async function takePhoto(quality: number) {
    // Before the camera has started, this never resolves on Android, and crashes the app on iOS.
    await start.hasHappened;
    const needsRotation = system.os === 'ios';
    const photo = await camera.current?.takePictureAsync({ quality: needsRotation ? 1 : quality });
    if (!photo) return null;
    const uri = needsRotation ? await rotateUpright(photo.uri, quality) : photo.uri;
    return { uri, type: 'image/jpeg', size: readFileSize(uri) };
  }

  async function failAtEnd(): Promise<never> {
    await end.hasHappened;
    throw new Error('The camera was unmounted');
  }

  useImperativeHandle(ref, () => ({
    takePhoto: (quality) => Promise.race([takePhoto(quality), failAtEnd()]),
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      flash={hasFlash ? 'on' : 'off'}
      pictureSize={PICTURE_SIZE}
      // The animation is a white layer over the window, and stays if the camera closes meanwhile.
      animateShutter={false}
      // Makes iOS record the device's orientation in the photo. The screen's is always portrait.
      responsiveOrientationWhenOrientationLocked
      // iOS loses a zoom that is set before the camera has started.
      zoom={isForCard && hasStarted ? CARD_ZOOM : 0}
      onCameraReady={() => setHasStarted(true)}
      onMountError={onMissing}
      style={StyleSheet.absoluteFill}
    />
  );
}
