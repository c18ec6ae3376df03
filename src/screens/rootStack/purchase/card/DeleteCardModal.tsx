import { useEffect, useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useSend } from '@/shared/form';
import { SideModal, type SideModalRef, Text, View } from '@tivra-uikit';

import { deleteBankingCard } from './deleteBankingCard';

interface DeleteCardModalProps {
  /** The card to delete. Setting it opens the sheet. */
  cardId: number | undefined;
  onDeleted: (id: number) => void;
  onClose: () => void;
}

/** Asks for confirmation before deleting a saved card. */
export function DeleteCardModal({ cardId, onDeleted, onClose }: DeleteCardModalProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<SideModalRef>(null);
  const { send, isSending } = useSend(deleteBankingCard, {
    success: i18n.t('creditCardScreen.deleteSuccess'),
    failure: i18n.t('creditCardScreen.deleteError'),
    onDone: () => {
      void track('successfulGiftCardDeletion');
      if (cardId !== undefined) onDeleted(cardId);
    },
  });

  useEffect(() => {
    if (cardId !== undefined) sheet.current?.present();
  }, [cardId]);

  async function remove() {
    if (cardId === undefined || isSending) return;
    void track('deleteGiftCreditCard');
    await send({ id: cardId });
    sheet.current?.dismiss();
  }

  return (
    <SideModal
      ref={sheet}
      onDismiss={onClose}
      primaryLabel={i18n.t('creditCardScreen.confirmDeleteCTA')}
      onPrimaryPress={() => void remove()}
      isPrimaryDisabled={isSending}
      secondaryLabel={i18n.t('creditCardScreen.cancelCTA')}
      onSecondaryPress={() => sheet.current?.dismiss()}
      content={
        <View gap="100">
          <Text variant="titleMd" role="heading">
            {i18n.t('creditCardScreen.deleteCardModalTitle')}
          </Text>
          <Text color="neutralForegroundPowerful">
            {i18n.t('creditCardScreen.deleteCardModalDescription')}
          </Text>
        </View>
      }
    />
  );
}
