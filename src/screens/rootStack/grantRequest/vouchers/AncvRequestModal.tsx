import type { RefObject } from 'react';

import { useLocalization } from '@/core/localization';
import { ConfirmSheet } from '@/shared/components';
import type { BottomModalV2Ref } from '@qirv-uikit';

interface AncvRequestModalProps {
  sheet: RefObject<BottomModalV2Ref | null>;
  onContinue: () => void;
}

/** Warns that any amount not requested now is lost. */
export function AncvRequestModal({ sheet, onContinue }: AncvRequestModalProps) {
  const { i18n } = useLocalization();
  const close = () => sheet.current?.dismiss();
  return (
    <ConfirmSheet
      ref={sheet}
      emoji="💸"
      title={i18n.t('mySubventionAncvRequestPaperScreen.modalTitle')}
      description={i18n.t('mySubventionAncvRequestPaperScreen.modalDescription')}
      cancelLabel={i18n.t('mySubventionAncvRequestPaperScreen.modalCtaCancel')}
      cancelType="secondary"
      confirmLabel={i18n.t('mySubventionAncvRequestPaperScreen.modalCtaNext')}
      onCancel={close}
      onConfirm={() => {
        close();
        onContinue();
      }}
    />
  );
}
