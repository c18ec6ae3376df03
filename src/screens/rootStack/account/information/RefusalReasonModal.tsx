import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { CloseButton } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import type { AdditionalDataItem } from './additionalData';

interface RefusalReasonModalProps {
  ref: Ref<BottomModalV2Ref>;
  additionalData?: AdditionalDataItem;
  onModifyCallback: () => void;
  onPressClose: () => void;
}

/** Why the employer has refused an answer, in the employer's words. */
export function RefusalReasonModal({
  ref,
  additionalData,
  onModifyCallback,
  onPressClose,
}: RefusalReasonModalProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  return (
    <BottomModalV2 ref={ref}>
      <CloseButton size={32} color={colors.grey700} onPressClose={onPressClose} />
      <Text role="heading" variant="headingS" weight="bold">
        {i18n.t('personalInformationDetailScreen.refuseFillingModal.title')}
      </Text>
      <Text variant="bodyM1" marginVertical="spacing200">
        {additionalData?.subjectValidation?.comment}
      </Text>
      <Button
        type="secondary"
        label={i18n.t('personalInformationDetailScreen.refuseFillingModal.button')}
        onPress={onModifyCallback}
      />
    </BottomModalV2>
  );
}
