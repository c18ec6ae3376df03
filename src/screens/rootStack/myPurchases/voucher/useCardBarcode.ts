import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import type { PurchasedCard } from '@/data/purchasedCards';

import { GENERATE_CARD_BAR_CODE } from './documents';
import { takesBarcodes, type BarcodeState } from './voucherRules';

/** The card's barcode. Once it has come it can be shown without a connection. */
export function useCardBarcode(card: PurchasedCard): { state: BarcodeState; file?: string } {
  const { cache } = useApolloClient();
  const cardId = Number(card.id);
  const isOffered = takesBarcodes(card);
  const { data, error, loading } = useCustomQuery(GENERATE_CARD_BAR_CODE, {
    variables: { cardId },
    fetchPolicy: 'cache-first',
    skip: !isOffered,
  });
  const answer = data?.generateCardBarcode;
  const file = answer && 'file' in answer ? answer.file : undefined;
  const isRefused = Boolean(answer) && file === undefined;

  useEffect(() => {
    if (error) console.warn(`No barcode for a purchased card: ${error.message}`);
  }, [error]);

  // The next visit asks again.
  useEffect(() => {
    if (!isRefused) return undefined;
    return () =>
      void cache.evict({
        id: 'ROOT_QUERY',
        fieldName: 'generateCardBarcode',
        args: { cardId },
      });
  }, [isRefused, cache, cardId]);

  if (!isOffered) return { state: 'none' };
  if (file) return { state: 'ready', file };
  return { state: loading ? 'loading' : 'failed' };
}
