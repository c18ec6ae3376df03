import { useNavigation } from '@react-navigation/native';
import { memo, useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { appFeaturesVar, useNow } from '@/core/state';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { tapFirmly } from '@/platform/haptics';
import { archiveIcon, shareIcon, unarchiveIcon } from '@qirv-uikit';
import { SwipeableItemList, type SwipeableRow } from '@tivra-uikit';

import { useSwipeHint } from '../highlight/useSwipeHint';
import { isSharingVoucher } from '../share/isSharingVoucher';
import { getCardState, isGreyedOut } from './cardState';
import { PurchasesListItem } from './PurchasesListItem';

export interface RenderPurchasesListItemProps {
  card: PurchasedCard;
  /** Placeholder for a card whose purchase is still in progress. */
  isInProgress: boolean;
  /** Opens the bank's page, if the payment still has to be confirmed. */
  onConfirm?: () => void;
  /** The row belongs to the archive. */
  consumed: boolean;
  /** Archives or unarchives the card. */
  onRemove: (card: PurchasedCard) => Promise<unknown>;
  onShare: (card: PurchasedCard) => Promise<void>;
  /** The share sheet is about to open for this card. */
  isSharing: boolean;
  /** Animates the row to hint that it can be swiped. */
  hasSwipeHint: boolean;
}

/** Only re-renders when its own props or the day change: the list may have hundreds of rows. */
export const RenderPurchasesListItem = memo(function RenderPurchasesListItem({
  card,
  isInProgress,
  onConfirm,
  consumed,
  onRemove,
  onShare,
  isSharing,
  hasSwipeHint,
}: RenderPurchasesListItemProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const translateX = useSwipeHint(hasSwipeHint && !isInProgress);
  const swipeable = useRef<SwipeableRow>(null);
  const now = useNow();
  const state = getCardState(card, now, { isInProgress, isArchived: consumed });

  function remove() {
    if (appFeaturesVar().isOffline) return;
    void onRemove(card);
    swipeable.current?.close();
  }

  async function share() {
    tapFirmly();
    void track('shareVoucherSlide');
    await onShare(card);
    swipeable.current?.close();
  }

  const archiveAction = {
    color: 'grey700',
    icon: consumed ? unarchiveIcon : archiveIcon,
    label: consumed ? i18n.t('purchases.voucher.unarchive') : i18n.t('purchases.voucher.archive'),
    callback: remove,
  };
  const shareAction = {
    color: 'indigo600',
    icon: shareIcon,
    label: i18n.t('purchases.voucher.share'),
    callback: () => void share(),
    loading: isSharing,
  };
  const canBeShared = isSharingVoucher(card, consumed);

  return (
    <SwipeableItemList
      ref={swipeable}
      // Rows mount and unmount as the list scrolls.
      withoutAnimation
      translateX={translateX}
      swipeable={!isGreyedOut(state) && card.type !== CardType.Multi}
      name={card.shop?.name ?? undefined}
      actions={canBeShared ? [archiveAction, shareAction] : [archiveAction]}
      backgroundColor={canBeShared ? 'indigo600' : 'grey700'}
      actionStyle={{ flex: consumed ? 0.35 : 0.25 }}
      childrenContainerStyle={{ paddingVertical: 0 }}
    >
      <PurchasesListItem
        card={card}
        state={state}
        onConfirm={onConfirm}
        onPress={() => navigation.navigate('PurchaseDetailModal', { item: card, consumed })}
      />
    </SwipeableItemList>
  );
});
