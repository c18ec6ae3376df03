import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import type { PurchasedCard } from '@/data/purchasedCards';

/** What names a card in the questions about it. */
export function useCardVariables({ id }: PurchasedCard) {
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  return { beneficiaryId: data?.authenticatedUser?.id ?? '', cardId: Number(id) };
}
