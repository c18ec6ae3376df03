import type { ApolloCache } from '@apollo/client';

import type { PurchasedCard } from '@/data/purchasedCards';
import { graphql } from '@/graphql/graphql';

const CARD_FILE = graphql(`
  fragment CardFile on GiftFile {
    __typename
    file
  }
`);

/** The cache key includes the codes: if they are replaced, so are the barcode and the voucher. */
const nameOf = (kind: 'barcode' | 'voucher', { id, codes }: PurchasedCard) =>
  `GiftFile:${kind} ${[id, codes?.primary, codes?.secondary].join(' ')}`;

/**
 * Caches barcodes and vouchers for offline use. Refusals are never cached: a shop that is not ready
 * yet has to be asked again.
 */
export const cardFiles = (cache: ApolloCache, kind: 'barcode' | 'voucher', card: PurchasedCard) => {
  const entry = { id: nameOf(kind, card), fragment: CARD_FILE };
  return {
    read: () => cache.readFragment(entry)?.file,
    keep: (file: string) =>
      void cache.writeFragment({ ...entry, data: { __typename: 'GiftFile', file } }),
  };
};
