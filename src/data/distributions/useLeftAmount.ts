import { useCustomQuery } from '@/core/gateway';

import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from './documents';

type Money = { value: string; currency: string };
type Left = { leftAmount: Money; endDate?: string | null };

/** The remaining amount and end date of a received amount. Returns `known` until it is loaded. */
export function useLeftAmount(distributionId: string, known: Money): Left {
  const { data } = useCustomQuery(GET_USER_DISTRIBUTION, { variables: ALL_DISTRIBUTIONS });
  const received = data?.authenticatedUser?.genericDistributions?.items;
  const source = received?.find(({ id }) => String(id) === distributionId);
  return { leftAmount: source?.detail?.leftAmount ?? known, endDate: source?.endDate };
}
