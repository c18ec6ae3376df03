import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import type { PurchasedCard } from '@/data/purchasedCards';

import { cardFiles } from './cardFiles';
import { GENERATE_CARD_BAR_CODE } from './documents';
import { acceptsBarcodes, type BarcodeState } from './voucherRules';

/** The card's barcode, cached for offline use. */
export function useCardBarcode(card: PurchasedCard): { state: BarcodeState; file?: string } {
  const { cache } = useApolloClient();
  const isAccepted = acceptsBarcodes(card);
  const cached = isAccepted ? cardFiles(cache, 'barcode', card).read() : undefined;
  const { data, error, loading } = useCustomQuery(GENERATE_CARD_BAR_CODE, {
    variables: { cardId: Number(card.id) },
    fetchPolicy: 'no-cache',
    skip: !isAccepted || cached !== undefined,
  });
  const response = data?.generateCardBarcode;
  const fetched = response && 'file' in response ? response.file : undefined;

  useEffect(() => {
    if (error) console.warn(`The card's barcode could not be loaded: ${error.message}`);
  }, [error]);

  useEffect(() => {
    if (fetched) cardFiles(cache, 'barcode', card).write(fetched);
  }, [fetched, cache, card]);

  if (!isAccepted) return { state: 'none' };
  const file = cached ?? fetched;
  if (file) return { state: 'ready', file };
  return { state: loading ? 'loading' : 'failed' };
}
