import type { RefObject } from 'react';

import { useLocalization } from '@/core/localization';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { ConfirmSheet } from '../parts/ConfirmSheet';

interface AncvRequestModalProps {
  sheet: RefObject<BottomModalV2Ref | null>;
  onContinue: () => void;
}

/** Warns that what is not asked for now is lost. */
export function AncvRequestModal(props: AncvRequestModalProps) {
  const { i18n } = useLocalization();
  return (
    <ConfirmSheet
      {...props}
      title={i18n.t('mySubventionAncvRequestPaperScreen.modalTitle')}
      description={i18n.t('mySubventionAncvRequestPaperScreen.modalDescription')}
      backLabel={i18n.t('mySubventionAncvRequestPaperScreen.modalCtaCancel')}
      continueLabel={i18n.t('mySubventionAncvRequestPaperScreen.modalCtaNext')}
    />
  );
}
