import { useCustomQuery } from '@/core/gateway';
import { FOOD_CUSTOMER_CARDS, useBeneficiaryId } from '@/data/mealCard';

import { useReturnToFront } from '@/shared/hooks';

import { listCards } from './cardRules';
import { useRetryWhenDenied } from './useRetryWhenDenied';

/** The user's meal cards, in the gateway's order. */
export function useFoodCards() {
  const beneficiaryId = useBeneficiaryId();
  const query = useCustomQuery(FOOD_CUSTOMER_CARDS, {
    variables: { beneficiaryId },
    skip: !beneficiaryId,
  });
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;
  useReturnToFront(() => void refetch().catch(() => undefined));
  return { data: data && listCards(data.foodCustomerCards?.items), loading, error, refetch };
}
