import { PAGE_SIZE, type PurchasedCard } from '@/data/purchasedCards';

/** A tab's cards as far as they have been loaded; `index` is the page that came last. */
export type CardList = {
  items?: readonly (PurchasedCard | null)[] | null;
  totalItems?: number | null;
  index?: number | null;
};

export const hasMoreCards = ({ items, totalItems }: CardList): boolean =>
  (items?.length ?? 0) < (totalItems ?? 0);

/**
 * The page that follows. Behind the last one comes the first: cards that moved between two requests
 * may be missing on pages that have been asked already.
 */
export function getNextPage({ totalItems, index }: CardList): number {
  const next = (index ?? 0) + 1;
  return next < countPages({ totalItems }) ? next : 0;
}

export const countPages = ({ totalItems }: CardList): number =>
  Math.ceil((totalItems ?? 0) / PAGE_SIZE);
