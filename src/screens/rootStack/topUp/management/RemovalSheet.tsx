import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { ButtonPair } from '@/shared/components';
import { BottomModalV2, Button, Text, type BottomModalV2Ref } from '@qirv-uikit';

interface RemovalSheetProps {
  ref: Ref<BottomModalV2Ref>;
  isRemoving: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks for confirmation before the bank card is removed. */
export function RemovalSheet({ ref, isRemoving, onCancel, onConfirm }: RemovalSheetProps) {
  const { i18n } = useLocalization();
  const title = i18n.t('topUp.deleteModalTitle');
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={title}>
      <Text role="heading" variant="headingM">
        {title}
      </Text>
      <Text variant="bodyM1" marginVertical="spacing300">
        {i18n.t('topUp.deleteModalDescription')}
      </Text>
      <ButtonPair>
        <Button
          type="tertiary"
          testID="tivra-component-bottom-modal-secondary-cta"
          label={i18n.t('topUp.deleteModalCancelButton')}
          onPress={onCancel}
        />
        <Button
          testID="tivra-component-bottom-modal-primary-cta"
          label={i18n.t('topUp.deleteModalConfirmButton')}
          isLoading={isRemoving}
          onPress={onConfirm}
        />
      </ButtonPair>
    </BottomModalV2>
  );
}
