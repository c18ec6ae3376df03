import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { archiveIcon, unarchiveIcon } from '@qirv-uikit';
import { SwipeableItemList, type SwipeableRow } from '@tivra-uikit';

import type { PurchaseRow } from '../list/purchaseRows';
import { getCardState, isOver } from './cardState';
import { PurchasesListItem } from './PurchasesListItem';

export interface RenderPurchasesListItemProps {
  row: PurchaseRow;
  /** The row belongs to the archive. */
  consumed: boolean;
  /** Archives the card, or takes it out of the archive. */
  onRemove: (card: PurchasedCard) => Promise<unknown>;
}

export function RenderPurchasesListItem({ row, consumed, onRemove }: RenderPurchasesListItemProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  const swipeable = useRef<SwipeableRow>(null);
  const { card, isInProgress } = row;
  const state = getCardState(card, { isInProgress, isArchived: consumed });

  function remove() {
    if (isOffline) return;
    void onRemove(card);
    swipeable.current?.close();
  }

  const archiving = {
    color: 'grey700',
    icon: consumed ? unarchiveIcon : archiveIcon,
    label: consumed ? i18n.t('purchases.voucher.unarchive') : i18n.t('purchases.voucher.archive'),
    callback: remove,
  };

  return (
    <SwipeableItemList
      ref={swipeable}
      // Rows come and go while the list is scrolled.
      withoutAnimation
      swipeable={!isOver(state) && card.type !== CardType.Multi}
      actions={[archiving]}
      actionStyle={{ flex: consumed ? 0.35 : 0.25 }}
      childrenContainerStyle={{ paddingVertical: 0 }}
    >
      <PurchasesListItem
        card={card}
        state={state}
        onPress={() => navigation.navigate('PurchaseDetailModal', { item: card, consumed })}
      />
    </SwipeableItemList>
  );
}
