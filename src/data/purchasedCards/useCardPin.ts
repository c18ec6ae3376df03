import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';

import { SINGLE_PURCHASED_CARD, type PurchasedCard } from './documents';

/** What names a card in the questions about it. */
export function useCardVariables({ id }: PurchasedCard) {
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  return { beneficiaryId: data?.authenticatedUser?.id ?? '', cardId: Number(id) };
}

/** A card's PIN; empty when it has none. After a restart it is asked for: it is never written down. */
export function useCardPin(card: PurchasedCard) {
  const known = card.details?.pin;
  const variables = useCardVariables(card);
  const { data, ...answer } = useCustomQuery(SINGLE_PURCHASED_CARD, {
    variables,
    skip: Boolean(known) || !variables.beneficiaryId,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const asked = data?.purchasedCard;
  const pin = (asked && 'details' in asked && asked.details?.pin) || '';
  return { ...answer, data: known || data ? { pin: known || pin } : undefined };
}
