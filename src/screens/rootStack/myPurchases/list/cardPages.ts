import { PAGE_SIZE, type PurchasedCard } from '@/data/purchasedCards';

/** A tab's cards loaded so far. `index` is the last page that was loaded. */
export type CardList = {
  items?: readonly (PurchasedCard | null)[] | null;
  totalItems?: number | null;
  index?: number | null;
};

export const hasMoreCards = ({ items, totalItems }: CardList): boolean =>
  (items?.length ?? 0) < (totalItems ?? 0);

/**
 * The next page to load, whether the others were loaded one by one or all at once. Undefined after
 * the last one: cards that are still missing have moved to pages that were already loaded.
 */
export function getNextPage({ items, totalItems, index }: CardList): number | undefined {
  const next = Math.max((index ?? 0) + 1, Math.floor((items?.length ?? 0) / PAGE_SIZE));
  return next < countPages({ totalItems }) ? next : undefined;
}

export const countPages = ({ totalItems }: CardList): number =>
  Math.ceil((totalItems ?? 0) / PAGE_SIZE);
