import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import type { PurchasedCard } from '@/data/purchasedCards';

import { cardFiles } from './cardFiles';
import { GENERATE_CARD_BAR_CODE } from './documents';
import { takesBarcodes, type BarcodeState } from './voucherRules';

/** The card's barcode, cached for offline use. */
export function useCardBarcode(card: PurchasedCard): { state: BarcodeState; file?: string } {
  const { cache } = useApolloClient();
  const isOffered = takesBarcodes(card);
  const known = isOffered ? cardFiles(cache, 'barcode', card).read() : undefined;
  const { data, error, loading } = useCustomQuery(GENERATE_CARD_BAR_CODE, {
    variables: { cardId: Number(card.id) },
    fetchPolicy: 'no-cache',
    skip: !isOffered || known !== undefined,
  });
  const response = data?.generateCardBarcode;
  const asked = response && 'file' in response ? response.file : undefined;

  useEffect(() => {
    if (error) console.warn(`No barcode for a purchased card: ${error.message}`);
  }, [error]);

  useEffect(() => {
    if (asked) cardFiles(cache, 'barcode', card).keep(asked);
  }, [asked, cache, card]);

  if (!isOffered) return { state: 'none' };
  const file = known ?? asked;
  if (file) return { state: 'ready', file };
  return { state: loading ? 'loading' : 'failed' };
}
