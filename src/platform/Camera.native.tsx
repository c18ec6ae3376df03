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

/** An iPhone's size: by default, some Android phones take photos that exceed the app's memory. */
const PICTURE_SIZE = system.os === 'android' ? '4096x3072' : undefined;

/** 2x: a card fills the picture from 20 cm away. Most iPhones can't focus on anything closer. */
const CARD_ZOOM = system.os === 'ios' ? 0.17 : 0;

const isInBackground = () => foreground.get() === 'background';

/** Remounts the camera on each return to the app: iOS doesn't report when it is ready again. */
export function Camera(props: CameraProps) {
  return useSyncExternalStore(foreground.subscribe, isInBackground) ? null : (
    <LiveCamera {...props} />
  );
}

function createDeferred() {
  let resolve: () => void = () => undefined;
  const promise = new Promise<void>((fulfil) => (resolve = fulfil));
  return { promise, resolve };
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

function LiveCamera({ ref, isFlashOn, isForCard = false, onMissing }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const [started] = useState(createDeferred);
  const [unmounted] = useState(createDeferred);
  const [hasStarted, setHasStarted] = useState(false);
  const reportMissing = useEffectEvent(onMissing);

  useEffect(() => {
    const timer = setTimeout(() => reportMissing(), START_TIMEOUT);
    void started.promise.then(() => clearTimeout(timer));
    return () => {
      clearTimeout(timer);
      unmounted.resolve();
    };
  }, [started, unmounted]);

  // After the zoom has been applied, so that it also affects a photo that was requested early.
  useEffect(() => {
    if (hasStarted) started.resolve();
  }, [hasStarted, started]);

  async function takePhoto(quality: number) {
    // Before the camera has started, this never resolves on Android, and crashes the app on iOS.
    await started.promise;
    const needsRotation = system.os === 'ios';
    const photo = await camera.current?.takePictureAsync({ quality: needsRotation ? 1 : quality });
    if (!photo) return null;
    const uri = needsRotation ? await rotateUpright(photo.uri, quality) : photo.uri;
    return { uri, type: 'image/jpeg', size: readFileSize(uri) };
  }

  async function rejectOnUnmount(): Promise<never> {
    await unmounted.promise;
    throw new Error('The camera was unmounted');
  }

  useImperativeHandle(ref, () => ({
    takePhoto: (quality) => Promise.race([takePhoto(quality), rejectOnUnmount()]),
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      flash={isFlashOn ? 'on' : 'off'}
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
