import { useCustomQuery } from '@/core/gateway';
import { ofUser, useSignedInUser } from '@/core/session';
import { FOOD_TRANSACTIONS } from '@/data/mealCard';
import { SortDirection } from '@/graphql/schema';
import { useReturnToFront } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

const everything = {
  pageIndex: 0,
  pageSize: 9999,
  sort: { direction: SortDirection.Desc, field: 'date' },
};

/** All of the meal card's transactions, newest first. */
export function useFoodTransactions() {
  const user = useSignedInUser();
  const query = ofUser(
    user,
    useCustomQuery(FOOD_TRANSACTIONS, {
      variables: { queryInput: { beneficiaryId: user.id, ...everything } },
      skip: !user.id,
    }),
  );
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;
  useReturnToFront(() => void refetch().catch(() => undefined));
  return { data: data && (data.foodTransactions?.items ?? []), loading, error, refetch };
}
