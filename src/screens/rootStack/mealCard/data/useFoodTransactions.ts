import { useCustomQuery } from '@/core/gateway';
import { useSignedInUser, withSignedInUser } from '@/core/session';
import { FOOD_TRANSACTIONS } from '@/data/mealCard';
import { SortDirection } from '@/graphql/schema';
import { useReturnToForeground } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

const allTransactions = {
  pageIndex: 0,
  pageSize: 9999,
  sort: { direction: SortDirection.Desc, field: 'date' },
};

/** All of the meal card's transactions, newest first. */
export function useFoodTransactions() {
  const user = useSignedInUser();
  const query = withSignedInUser(
    user,
    useCustomQuery(FOOD_TRANSACTIONS, {
      variables: { queryInput: { beneficiaryId: user.id, ...allTransactions } },
      skip: !user.id,
    }),
  );
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;
  useReturnToForeground(() => void refetch().catch(() => undefined));
  return { data: data && (data.foodTransactions?.items ?? []), loading, error, refetch };
}
