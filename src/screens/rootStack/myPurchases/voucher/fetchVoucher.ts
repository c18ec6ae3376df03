import type { ApolloClient } from '@apollo/client';

import { RefusedError } from '@/core/gateway';
import { getUserId } from '@/core/session';
import type { PurchasedCard } from '@/data/purchasedCards';

import { cardFiles } from './cardFiles';
import { DOWNLOAD_CARD_VOUCHER, GET_CARD_CODES } from './documents';

/** The URL of a voucher that is a page on the shop's site. */
export async function fetchVoucherUrl(client: ApolloClient, { id }: PurchasedCard) {
  const { data } = await client.query({
    query: GET_CARD_CODES,
    variables: { beneficiaryId: await getUserId(client), cardId: Number(id) },
    fetchPolicy: 'network-only',
  });
  const card = data?.purchasedCard;
  const url = card && 'codes' in card ? card.codes?.locationUrl : undefined;
  if (!url) throw new RefusedError('The voucher has no URL');
  return url;
}

/** The voucher as a PDF, in Base64. */
export async function fetchVoucherFile(client: ApolloClient, card: PurchasedCard) {
  const files = cardFiles(client.cache, 'voucher', card);
  const cached = files.read();
  if (cached) return cached;
  const { data } = await client.query({
    query: DOWNLOAD_CARD_VOUCHER,
    variables: { cardId: Number(card.id), beneficiaryId: await getUserId(client) },
    fetchPolicy: 'no-cache',
  });
  const response = data?.downloadCardVoucher;
  if (!response || !('file' in response)) throw new RefusedError('The card has no voucher');
  files.write(response.file);
  return response.file;
}
