import { useCustomQuery } from '@/core/gateway';

import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from './documents';

type Money = { value: string; currency: string };
type LeftAmount = { leftAmount: Money; endDate?: string | null };

/** The remaining amount and end date of a received amount. Returns `initialAmount` until loaded. */
export function useLeftAmount(distributionId: string, initialAmount: Money): LeftAmount {
  const { data } = useCustomQuery(GET_USER_DISTRIBUTION, { variables: ALL_DISTRIBUTIONS });
  const received = data?.authenticatedUser?.genericDistributions?.items;
  const distribution = received?.find(({ id }) => String(id) === distributionId);
  return {
    leftAmount: distribution?.detail?.leftAmount ?? initialAmount,
    endDate: distribution?.endDate,
  };
}
