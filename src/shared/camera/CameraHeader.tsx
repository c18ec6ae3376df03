import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { arrowLeftIcon, Icon, Text, useScreenSpacing } from '@qirv-uikit';
import { ControlPressable } from '@tivra-uikit';

import { flashOff, flashOn } from './icons';
import { MAX_FONT_SCALE } from './maxFontScale';

export interface CameraHeaderProps {
  onGoBack: () => void;
  isFlashOn: boolean;
  onFlashChange: (isFlashOn: boolean) => void;
  title: string;
}

/** Header of the camera pages. */
export function CameraHeader({ onGoBack, isFlashOn, onFlashChange, title }: CameraHeaderProps) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  return (
    <View style={[styles.bar, { paddingHorizontal: margin }]}>
      <StatusBar style="light" animated />
      <ControlPressable
        role="button"
        aria-label={i18n.t('cardScanScreen.cancelSetting')}
        hitSlop={12}
        onPress={onGoBack}
      >
        <Icon svg={arrowLeftIcon} size={24} color="white" />
      </ControlPressable>
      <Text
        role="heading"
        aria-level={1}
        variant="bodyL"
        weight="bold"
        color="white"
        textAlign="center"
        flex={1}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
      >
        {title}
      </Text>
      <ControlPressable
        role="switch"
        aria-checked={isFlashOn}
        aria-label="Flash"
        hitSlop={12}
        onPress={() => onFlashChange(!isFlashOn)}
      >
        <Icon svg={isFlashOn ? flashOn : flashOff} size={24} color="white" />
      </ControlPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
  },
});
