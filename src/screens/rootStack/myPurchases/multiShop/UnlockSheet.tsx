import { useImperativeHandle, useRef, type Ref } from 'react';

import type { MutationClient } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { unlockMultiShopCard, type PurchasedCard } from '@/data/purchasedCards';
import { useSend } from '@/shared/form';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { BottomModalValidation } from '../BottomModalValidation';

export interface UnlockSheetProps {
  ref: Ref<Pick<BottomModalV2Ref, 'present'>>;
  card: PurchasedCard;
}

/** Unblocks the PIN after too many wrong attempts. */
export function UnlockSheet({ ref, card }: UnlockSheetProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.present() }));

  async function unlock(client: MutationClient) {
    try {
      await unlockMultiShopCard(client, card);
    } finally {
      sheet.current?.close();
    }
  }

  const { send, isSending } = useSend(unlock, {
    success: i18n.t('unlockMultiModal.unlockMessageSuccess'),
    failure: i18n.t('unlockMultiModal.unlockMessageError'),
    // Stay on the card's screen.
    onDone: () => undefined,
  });
  return (
    <BottomModalValidation
      ref={sheet}
      title={i18n.t('unlockMultiModal.title')}
      description={i18n.t('unlockMultiModal.content')}
      primaryLabel={i18n.t('unlockMultiModal.primaryLabel')}
      primaryCallback={() => void send(undefined)}
      loading={isSending}
      secondaryLabel={i18n.t('unlockMultiModal.secondaryLabel')}
    />
  );
}
