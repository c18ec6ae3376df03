import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { TextSheet } from '@/shared/components';
import { type BottomModalV2Ref, Button } from '@qirv-uikit';

/** Opens the employer's reason for refusing a request. */
export function RefusalReason({ reason }: { reason?: string | null }) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  return (
    <>
      <Button
        type="secondary"
        label={i18n.t('mySubventionRequestDetail.cta.rejected')}
        onPress={() => sheet.current?.present()}
      />
      <TextSheet
        ref={sheet}
        title={i18n.t('mySubventionRequestDetail.rejectedModalTitle')}
        text={reason}
        closeLabel={i18n.t('mySubventionRequestDetail.cta.close')}
        onClose={() => sheet.current?.close()}
      />
    </>
  );
}
