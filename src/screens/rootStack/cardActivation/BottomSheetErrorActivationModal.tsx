import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { SheetTitle } from '@/shared/components';
import { BottomModalV2, Button, Text, type BottomModalV2Ref } from '@qirv-uikit';

interface BottomSheetErrorActivationModalProps {
  ref: Ref<BottomModalV2Ref>;
  handleCTACallback: () => void;
}

export function BottomSheetErrorActivationModal({
  ref,
  handleCTACallback,
}: BottomSheetErrorActivationModalProps) {
  const { i18n } = useLocalization();
  const title = i18n.t('purchaseMultiCardActivation.errorModal.title');
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={title}>
      <SheetTitle emoji="😕" title={title} />
      <Text variant="bodyM1" textAlign="center" marginTop="spacing200" marginBottom="spacing400">
        {i18n.t('purchaseMultiCardActivation.errorModal.description')}
      </Text>
      <Button
        label={i18n.t('purchaseMultiCardActivation.errorModal.labelCTA')}
        onPress={handleCTACallback}
      />
    </BottomModalV2>
  );
}
