/*
 * Fills the page with a new photo and asks whether to use it or take another. It keeps no state:
 * the buttons, the modal keys and a failed image load call the parent's callbacks, and the parent
 * decides what comes next.
 */
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import type { PickedFile } from '@/platform/documentPicker';
import { Button, Text, useScreenSpacing } from '@qirv-uikit';
import { useModalKeys, useTheme } from '@tivra-uikit';

import { MAX_FONT_SCALE } from '../../camera';
import { ButtonPair } from '../ButtonPair';

interface PhotoReviewProps {
  /**
   * Only `uri` is read here. The type and size are checked when the photo is converted for import.
   */
  photo: PickedFile;
  onUse: () => void;
  onRetake: () => void;
  /** The photo can't be displayed. */
  onBroken: () => void;
  onClose: () => void;
}

/** Lets the user check a new photo before it is used. */
export function PhotoReview({ photo, onUse, onRetake, onBroken, onClose }: PhotoReviewProps) {
  const { i18n } = useLocalization();
  const { top, bottom } = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const { colors } = useTheme();
  const page = useRef<ViewInstance>(null);
  // Both callbacks have the same type, so swapping them would compile: retaking comes first,
  // closing second.
  useModalKeys(page, onRetake, onClose);

  // The top inset pads the page, while the bottom inset is added to the footer's margin: an inset
  // of 34 and a margin of 16 give 50. `contain` shows the photo uncropped, and the cache policy
  // keeps it out of the image cache.
  return (
    <View
      ref={page}
      role="dialog"
      aria-modal
      style={[styles.page, { backgroundColor: colors.grey800, paddingTop: top }]}
    >
      <StatusBar style="light" animated />
      <Image
        source={photo.uri}
        alt={i18n.t('documentCamera.photo')}
        contentFit="contain"
        cachePolicy="none"
        onError={onBroken}
        style={styles.photo}
      />
      <View
        style={[
          styles.footer,
          { backgroundColor: colors.white, padding: margin, paddingBottom: bottom + margin },
        ]}
      >
        <Text
          role="heading"
          variant="bodyL"
          weight="bold"
          textAlign="center"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
        >
          {i18n.t('documentCamera.question')}
        </Text>
        <ButtonPair>
          <Button
            testID="tivra-document-camera-again"
            type="tertiary"
            label={i18n.t('documentCamera.again')}
            onPress={onRetake}
          />
          <Button
            testID="tivra-document-camera-use"
            label={i18n.t('documentCamera.use')}
            onPress={onUse}
          />
        </ButtonPair>
      </View>
    </View>
  );
}

/**
 * In the page, only the photo has `flex`, so it gives up height when larger text makes the footer
 * taller.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  photo: { flex: 1, margin: 8 },
  footer: { gap: 16, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
});
