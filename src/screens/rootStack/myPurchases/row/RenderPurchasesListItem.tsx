import { useNavigation } from '@react-navigation/native';

import type { PurchaseRow } from '../list/purchaseRows';
import { getCardState } from './cardState';
import { PurchasesListItem } from './PurchasesListItem';

export interface RenderPurchasesListItemProps {
  row: PurchaseRow;
  /** The row belongs to the archive. */
  consumed: boolean;
}

export function RenderPurchasesListItem({ row, consumed }: RenderPurchasesListItemProps) {
  const navigation = useNavigation();
  const { card, isInProgress } = row;
  return (
    <PurchasesListItem
      card={card}
      state={getCardState(card, { isInProgress, isArchived: consumed })}
      onPress={() => navigation.navigate('PurchaseDetailModal', { item: card, consumed })}
    />
  );
}
