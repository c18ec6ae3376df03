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

/** Most cameras start within a second. One that another app is using never does, and reports no error. */
const LONGEST_START = 8000;

/** Some Androids take photos so large that the memory is not enough. This size is an iPhone's. */
const PICTURE_SIZE = system.os === 'android' ? '4096x3072' : undefined;

/** Twofold: a card fills the picture from 20 cm away. Held nearer, it would be blurred on most iPhones. */
const CARD_ZOOM = system.os === 'ios' ? 0.17 : 0;

const isBehind = () => foreground.get() === 'background';

/** Mounts the camera anew at each return to the front: an iPhone's does not tell when it is ready again. */
export function Camera(props: CameraProps) {
  return useSyncExternalStore(foreground.subscribe, isBehind) ? null : <LiveCamera {...props} />;
}

function createEvent() {
  let happen: () => void = () => undefined;
  const hasHappened = new Promise<void>((resolve) => (happen = resolve));
  return { happen, hasHappened };
}

/** Copies an iPhone's photo with its pixels turned upright. The photo itself only notes how it was held. */
async function turn(uri: string, compress: number): Promise<string> {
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
    const timer = setTimeout(() => miss(), LONGEST_START);
    void start.hasHappened.then(() => clearTimeout(timer));
    return () => {
      clearTimeout(timer);
      end.happen();
    };
  }, [start, end]);

  // After the zoom has been applied, so that a photo for which somebody pressed early is enlarged too.
  useEffect(() => {
    if (hasStarted) start.happen();
  }, [hasStarted, start]);

  async function takePhoto(quality: number) {
    // A camera that has not started never answers on Android, and ends the app on an iPhone.
    await start.hasHappened;
    const isLying = system.os === 'ios';
    const photo = await camera.current?.takePictureAsync({ quality: isLying ? 1 : quality });
    if (!photo) return null;
    const uri = isLying ? await turn(photo.uri, quality) : photo.uri;
    return { uri, type: 'image/jpeg', size: readFileSize(uri) };
  }

  async function failAtEnd(): Promise<never> {
    await end.hasHappened;
    throw new Error('The camera has gone');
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
      // This animation is a white layer over the whole window. Should the camera close during it, it would
      // stay.
      animateShutter={false}
      // Set earlier, the zoom is lost when an iPhone's camera starts.
      zoom={isForCard && hasStarted ? CARD_ZOOM : 0}
      onCameraReady={() => setHasStarted(true)}
      onMountError={onMissing}
      style={StyleSheet.absoluteFill}
    />
  );
}
