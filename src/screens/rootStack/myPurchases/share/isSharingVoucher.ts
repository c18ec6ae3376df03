import { isPlastic, type PurchasedCard } from '@/data/purchasedCards';

/** Whether the user can share a card from the list. */
export const isSharingVoucher = (card: PurchasedCard, isArchived: boolean): boolean =>
  !isArchived && !isPlastic(card);
