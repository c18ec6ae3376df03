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
const getCacheId = (kind: 'barcode' | 'voucher', { id, codes }: PurchasedCard) =>
  `GiftFile:${kind} ${[id, codes?.primary, codes?.secondary].join(' ')}`;

/**
 * Caches barcodes and vouchers for offline use, but never errors: the shop may just not be ready
 * yet, and a retry succeeds later.
 */
export const cardFiles = (cache: ApolloCache, kind: 'barcode' | 'voucher', card: PurchasedCard) => {
  const entry = { id: getCacheId(kind, card), fragment: CARD_FILE };
  return {
    read: () => cache.readFragment(entry)?.file,
    write: (file: string) =>
      void cache.writeFragment({ ...entry, data: { __typename: 'GiftFile', file } }),
  };
};
