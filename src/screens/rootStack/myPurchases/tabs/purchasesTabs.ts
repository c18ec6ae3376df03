import type { CardFilter } from '@/data/purchasedCards';

/** The tabs of the purchases screen, and which cards each of them shows. */
export const purchasesTabs = [
  { key: 'tabActive', filter: 'active' },
  { key: 'tabArchive', filter: 'archived' },
  { key: 'tabExpire', filter: 'expired' },
] as const satisfies readonly { key: string; filter: CardFilter }[];

export type PurchasesTabKey = (typeof purchasesTabs)[number]['key'];

export const getTabFilter = (tabKey: PurchasesTabKey) =>
  purchasesTabs.find(({ key }) => key === tabKey)?.filter ?? 'active';
