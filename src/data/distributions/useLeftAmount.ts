import { useCustomQuery } from '@/core/gateway';

import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from './documents';

type Money = { value: string; currency: string };

/** What is left of a received amount now; what was known of it until the gateway has told. */
export function useLeftAmount(distributionId: string, known: Money): Money {
  const { data } = useCustomQuery(GET_USER_DISTRIBUTION, { variables: ALL_DISTRIBUTIONS });
  const received = data?.authenticatedUser?.genericDistributions?.items;
  const source = received?.find(({ id }) => String(id) === distributionId);
  return source?.detail?.leftAmount ?? known;
}
