import { useCustomQuery } from '@/core/gateway';
import { ofUser, useSignedInUser } from '@/core/session';
import { FOOD_CUSTOMER_CARDS, toCards } from '@/data/mealCard';
import { useReturnToFront } from '@/shared/hooks';

import { listCards } from './cardRules';
import { useRetryWhenDenied } from './useRetryWhenDenied';

/** The user's meal cards, in the gateway's order. */
export function useFoodCards() {
  const user = useSignedInUser();
  const query = ofUser(
    user,
    useCustomQuery(FOOD_CUSTOMER_CARDS, {
      variables: { beneficiaryId: user.id },
      skip: !user.id,
    }),
  );
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;
  useReturnToFront(() => void refetch().catch(() => undefined));
  return { data: data && listCards(toCards(data)), loading, error, refetch };
}
