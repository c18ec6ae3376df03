import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import {
  BottomModalV2,
  Button,
  getFontFamily,
  Text,
  View,
  type BottomModalV2Ref,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface BottomSheetErrorActivationModalProps {
  ref: Ref<BottomModalV2Ref>;
  handleCTACallback: () => void;
}

export function BottomSheetErrorActivationModal({
  ref,
  handleCTACallback,
}: BottomSheetErrorActivationModalProps) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const title = i18n.t('purchaseMultiCardActivation.errorModal.title');
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={title}>
      <View alignItems="center" gap="spacing200" marginBottom="spacing400">
        <Text variant="headingXXL">😕</Text>
        <Text role="heading" variant="headingM" {...getFontFamily(fontFamily.inter, 'semi-bold')}>
          {title}
        </Text>
        <Text variant="bodyM1" textAlign="center">
          {i18n.t('purchaseMultiCardActivation.errorModal.description')}
        </Text>
      </View>
      <Button
        label={i18n.t('purchaseMultiCardActivation.errorModal.labelCTA')}
        onPress={handleCTACallback}
      />
    </BottomModalV2>
  );
}
