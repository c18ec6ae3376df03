import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { Camera, type CameraRef } from '@/platform/Camera';
import type { PickedFile } from '@/platform/documentPicker';
import { photoQuality } from '@/platform/photos';
import { system } from '@/platform/system';
import { Text, useScreenSpacing } from '@qirv-uikit';
import { ModalLayer, useModalKeys, useTheme } from '@tivra-uikit';

import { CameraHeader, MAX_FONT_SCALE, ShutterButton } from '../../camera';
import { PhotoReview } from './PhotoReview';

interface DocumentCameraProps {
  onUse: (photo: PickedFile) => void;
  onClose: () => void;
}

/**
 * In-app camera for documents. While the system camera is open, some Android phones kill the app,
 * and the form that needs the photo with it.
 */
export function DocumentCamera({ onUse, onClose }: DocumentCameraProps) {
  const [photo, setPhoto] = useState<PickedFile | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const navigation = useNavigation();
  const retake = () => setPhoto(null);

  useLayoutEffect(() => {
    // On iOS, <StatusBar> has no effect inside a native stack.
    if (system.os !== 'ios') return undefined;
    navigation.setOptions({ statusBarStyle: 'light' });
    return () => navigation.setOptions({ statusBarStyle: 'dark' });
  }, [navigation]);

  function handlePhoto(newPhoto: PickedFile | null) {
    setHasFailed(false);
    setPhoto(newPhoto);
  }

  function handleBrokenPhoto() {
    setHasFailed(true);
    retake();
  }

  return (
    <ModalLayer onRequestClose={photo ? retake : onClose}>
      {photo ? (
        <PhotoReview
          photo={photo}
          onUse={() => onUse(photo)}
          onRetake={retake}
          onBroken={handleBrokenPhoto}
          onClose={onClose}
        />
      ) : (
        <Viewfinder hasFailed={hasFailed} onPhoto={handlePhoto} onClose={onClose} />
      )}
    </ModalLayer>
  );
}

interface ViewfinderProps {
  /** The last photo could not be displayed. */
  hasFailed: boolean;
  /** Null if the user cancelled. */
  onPhoto: (photo: PickedFile | null) => void;
  onClose: () => void;
}

function Viewfinder({ hasFailed, onPhoto, onClose }: ViewfinderProps) {
  const { i18n } = useLocalization();
  const { top, bottom } = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const { colors } = useTheme();
  const [isFlashOn, setIsFlashOn] = useState(false);
  const [state, setState] = useState<'ready' | 'busy' | 'failed' | 'missing'>(
    hasFailed ? 'failed' : 'ready',
  );
  const camera = useRef<CameraRef>(null);
  const page = useRef<ViewInstance>(null);
  useModalKeys(page, onClose);

  async function takePhoto() {
    setState('busy');
    try {
      onPhoto((await camera.current?.takePhoto(photoQuality)) ?? null);
      setState('ready');
    } catch (error) {
      console.warn('The photo could not be taken: ', error);
      setState((current) => (current === 'missing' ? current : 'failed'));
    }
  }

  return (
    <View
      ref={page}
      role="dialog"
      aria-modal
      style={[styles.page, { backgroundColor: colors.grey800, paddingTop: top }]}
    >
      <CameraHeader
        title={i18n.t('documentCamera.title')}
        onGoBack={onClose}
        isFlashOn={isFlashOn}
        onFlashChange={setIsFlashOn}
      />
      <View style={styles.camera}>
        {state !== 'missing' && (
          <Camera ref={camera} isFlashOn={isFlashOn} onMissing={() => setState('missing')} />
        )}
      </View>
      <View style={[styles.footer, { paddingHorizontal: margin, paddingBottom: bottom + 24 }]}>
        <Text
          key={state}
          role={state === 'failed' || state === 'missing' ? 'alert' : undefined}
          variant="bodyM1"
          color="white"
          textAlign="center"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
        >
          {i18n.t(`documentCamera.${state === 'busy' ? 'ready' : state}`)}
        </Text>
        <ShutterButton
          testID="tivra-document-camera-shutter"
          aria-label={i18n.t('documentCamera.shutter')}
          isDisabled={state === 'missing'}
          isBusy={state === 'busy'}
          onPress={() => void takePhoto()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  camera: { flex: 1, overflow: 'hidden' },
  footer: { alignItems: 'center', gap: 16, paddingTop: 16 },
});
