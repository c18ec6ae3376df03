import { canUseInWeb, hasVoucherPDF, type PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';

export type DetailTabKey = 'tabInShop' | 'tabInWeb' | 'tabMyCard' | 'tabTransactions' | 'tabDetail';

/** A tab for each way to use the card, then the order's details. */
export function getDetailTabs(card: PurchasedCard, isArchived: boolean): DetailTabKey[] {
  if (isArchived) return ['tabDetail'];
  if (card.type === CardType.Multi) return ['tabMyCard', 'tabTransactions', 'tabDetail'];
  const tabs = [hasVoucherPDF(card) && 'tabInShop', canUseInWeb(card) && 'tabInWeb'] as const;
  return [...tabs.filter((tab) => tab !== false), 'tabDetail'];
}
