import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { Button, type BottomModalV2Ref } from '@qirv-uikit';

import { BottomModalValidation } from '../BottomModalValidation';
import { useStopCard } from './useStopCard';

/** Cancels the order of a card that has not been shipped yet. */
export function CancelShipping({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { stopCard, isStopping } = useStopCard(card, {
    success: i18n.t('cancelModal.cancelMessageSuccess'),
    failure: i18n.t('cancelModal.cancelMessageError'),
  });
  return (
    <>
      <Button
        type="secondary"
        label={i18n.t('purchases.voucher.cancelMultiLabelCTA')}
        disabled={isStopping}
        onPress={() => sheet.current?.present()}
      />
      <BottomModalValidation
        ref={sheet}
        title={i18n.t('cancelModal.title')}
        description={i18n.t('cancelModal.description')}
        primaryLabel={i18n.t('purchaseDetail.bottomConfirmLabel')}
        primaryCallback={stopCard}
        loading={isStopping}
        secondaryLabel={i18n.t('purchaseDetail.bottomCancelLabel')}
      />
    </>
  );
}
