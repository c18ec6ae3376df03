import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { CloseButton } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Why the employer has refused a request, in the employer's words. */
export function RefusalReason({ reason }: { reason?: string | null }) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const sheet = useRef<BottomModalV2Ref>(null);
  const close = () => sheet.current?.close();
  return (
    <>
      <Button
        type="secondary"
        label={i18n.t('mySubventionRequestDetail.cta.rejected')}
        onPress={() => sheet.current?.present()}
      />
      <BottomModalV2 ref={sheet}>
        <CloseButton onPressClose={close} />
        <Text role="heading" variant="headingM" {...getFontFamily(fontFamily.inter, 'semi-bold')}>
          {i18n.t('mySubventionRequestDetail.rejectedModalTitle')}
        </Text>
        <Text variant="bodyM1" marginVertical="spacing200">
          {reason}
        </Text>
        <Button
          type="secondary"
          label={i18n.t('mySubventionRequestDetail.cta.close')}
          onPress={close}
        />
      </BottomModalV2>
    </>
  );
}
