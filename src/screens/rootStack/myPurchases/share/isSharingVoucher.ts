import type { PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';

const plasticCards: unknown[] = [
  CardType.Paper,
  CardType.Multi,
  CardType.Unknown,
  CardType.Physical,
];

/** Whether a card of the list can be passed on to somebody else. */
export const isSharingVoucher = ({ type }: PurchasedCard, isArchived: boolean): boolean =>
  !isArchived && !plasticCards.includes(type);
