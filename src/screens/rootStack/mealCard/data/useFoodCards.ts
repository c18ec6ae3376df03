import { useCustomQuery } from '@/core/gateway';
import { useSignedInUser, withSignedInUser } from '@/core/session';
import { FOOD_CUSTOMER_CARDS, toMealCards } from '@/data/mealCard';
import { useReturnToForeground } from '@/shared/hooks';

import { listCards } from './cardRules';
import { useRetryWhenDenied } from './useRetryWhenDenied';

/** The user's meal cards, in the gateway's order. */
export function useFoodCards() {
  const user = useSignedInUser();
  const query = withSignedInUser(
    user,
    useCustomQuery(FOOD_CUSTOMER_CARDS, {
      variables: { beneficiaryId: user.id },
      skip: !user.id,
    }),
  );
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;
  useReturnToForeground(() => void refetch().catch(() => undefined));
  return { data: data && listCards(toMealCards(data)), loading, error, refetch };
}
