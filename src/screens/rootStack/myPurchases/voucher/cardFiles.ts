import type { ApolloCache } from '@apollo/client';

import type { PurchasedCard } from '@/data/purchasedCards';
import { graphql } from '@/graphql/graphql';

const CARD_FILE = graphql(`
  fragment CardFile on GiftFile {
    __typename
    file
  }
`);

/** A card whose codes have been replaced has another barcode, and another voucher. */
const nameOf = (kind: 'barcode' | 'voucher', { id, codes }: PurchasedCard) =>
  `GiftFile:${kind} ${[id, codes?.primary, codes?.secondary].join(' ')}`;

/**
 * The pictures and vouchers of cards, which can be shown without a connection once they have come.
 * Only they are kept: a shop that is not ready yet refuses, and must be asked again.
 */
export const cardFiles = (cache: ApolloCache, kind: 'barcode' | 'voucher', card: PurchasedCard) => {
  const entry = { id: nameOf(kind, card), fragment: CARD_FILE };
  return {
    read: () => cache.readFragment(entry)?.file,
    keep: (file: string) =>
      void cache.writeFragment({ ...entry, data: { __typename: 'GiftFile', file } }),
  };
};
