import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { Camera, type CameraRef } from '@/platform/Camera';
import { cameraPermission } from '@/platform/cameraPermission';
import { links } from '@/platform/links';
import { showAlert } from '@/platform/systemAlert';
import { recognisePhotoText } from '@/platform/textRecognition';
import { Text, useScreenSpacing } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { CameraHeader, MAX_FONT_SCALE, ShutterButton, Spinner } from '../camera';
import { PhysicalCardType } from '../routes';
import { findCardIdNumber, findCardNumber } from './recognisers';

const events: Partial<Record<PhysicalCardType, { scan: string; manual: string }>> = {
  [PhysicalCardType.Multi]: {
    scan: 'buttonScanClickedMultiBrandCard',
    manual: 'enterManuallyMultiBrandCard',
  },
  [PhysicalCardType.Food]: {
    scan: 'buttonScanClickedFoodCard',
    manual: 'enterManuallyFoodCard',
  },
};

export interface CardScanScreenProps {
  cardType: PhysicalCardType;
  /**
   * Receives the number of a bank card, or the id of one of our own cards, and all recognised
   * lines, from which the recognisers extract the rest. Never put bank card data into route params.
   */
  onFound: (number: string, lines: readonly string[]) => void;
  /** The user prefers to type the number. */
  onManual: () => void;
}

/** Reads a card's number from a photo, which is deleted right afterwards. */
export function CardScanScreen({ cardType, onFound, onManual }: CardScanScreenProps) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const { colors } = useTheme();
  const isBankCard = cardType === PhysicalCardType.CreditCard;
  const [message, setMessage] = useState(
    i18n.t(isBankCard ? 'cardScanScreen.descriptionCreditCardText' : 'cardScanScreen.description'),
  );
  const [isFlashOn, setIsFlashOn] = useState(false);
  /** Starts by requesting the camera permission. "missing" means that there is no usable camera. */
  const [state, setState] = useState<'requesting' | 'ready' | 'reading' | 'missing'>('requesting');
  const camera = useRef<CameraRef>(null);

  const handlePermission = useEffectEvent((isGranted: boolean) => {
    setState(isGranted ? 'ready' : 'missing');
    if (isGranted) return;
    showAlert(
      i18n.t('cardScanScreen.allowPermissionsTitle'),
      i18n.t('cardScanScreen.allowPermissionsDescription'),
      [
        {
          text: i18n.t('cardScanScreen.goToSettings'),
          onPress: () => void links.openAppSettings(),
        },
        { text: i18n.t('cardScanScreen.cancelSetting'), onPress: () => navigation.goBack() },
      ],
    );
  });
  useEffect(
    () => void cameraPermission.request().then((isGranted) => handlePermission(isGranted)),
    [],
  );

  /** Undefined if the user cancelled. */
  async function readLines() {
    const photo = await camera.current?.takePhoto(1);
    return photo && recognisePhotoText(photo.uri);
  }

  async function scan() {
    const event = events[cardType]?.scan;
    if (event) void track(event);
    setState('reading');
    const lines = await readLines().catch((error) => {
      console.warn('The card could not be scanned: ', error);
      return [];
    });
    setState((current) => (current === 'reading' ? 'ready' : current));
    if (!lines || !navigation.isFocused()) return;
    const number = isBankCard ? findCardNumber(lines) : findCardIdNumber(lines);
    setMessage(number || i18n.t('cardScanScreen.cardNotValid'));
    if (number) onFound(number, lines);
  }

  function enterManually() {
    const event = events[cardType]?.manual;
    if (event) void track(event);
    onManual();
  }

  const hasCamera = state === 'ready' || state === 'reading';
  return (
    <ScrollView
      style={{ backgroundColor: colors.grey800 }}
      contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <CameraHeader
        title={i18n.t(isBankCard ? 'cardScanScreen.creditCardTitle' : 'cardScanScreen.title')}
        onGoBack={navigation.goBack}
        isFlashOn={isFlashOn}
        onFlashChange={setIsFlashOn}
      />
      <View style={styles.camera}>
        {hasCamera && (
          <Camera
            isForCard
            ref={camera}
            isFlashOn={isFlashOn}
            onMissing={() => setState('missing')}
          />
        )}
        {state === 'requesting' && <Spinner />}
        {state === 'missing' && <Text color="white">{i18n.t('cardScanScreen.noCameraFound')}</Text>}
      </View>
      <View style={[styles.footer, { paddingHorizontal: margin }]}>
        <Text
          variant="bodyM1"
          color="white"
          textAlign="center"
          aria-live="polite"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
        >
          {message}
        </Text>
        <ShutterButton
          testID="tivra-card-scan-button"
          aria-label={i18n.t('cardScanScreen.title')}
          isDisabled={state !== 'ready'}
          isBusy={state === 'reading'}
          onPress={() => void scan()}
        />
        <Text
          testID="tivra-navigate-to--button"
          role="button"
          variant="bodyM2"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          color="white"
          textAlign="center"
          textDecorationLine="underline"
          onPress={enterManually}
        >
          {i18n.t('cardScanScreen.activateManually')}
        </Text>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  camera: {
    width: '100%',
    aspectRatio: 1.5,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  footer: {
    flexGrow: 1,
    gap: 16,
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 24,
  },
});
