import { canUseInWeb, hasVoucherPDF, type PurchasedCard } from '@/data/purchasedCards';

export type DetailTabKey = 'tabInShop' | 'tabInWeb' | 'tabDetail';

/** The ways in which a card can be used, then what was ordered. */
export function getDetailTabs(card: PurchasedCard, isArchived: boolean): DetailTabKey[] {
  if (isArchived) return ['tabDetail'];
  const tabs = [hasVoucherPDF(card) && 'tabInShop', canUseInWeb(card) && 'tabInWeb'] as const;
  return [...tabs.filter((tab) => tab !== false), 'tabDetail'];
}
