import { useCustomQuery } from '@/core/gateway';

import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from './documents';

const SHAREABLE = { ...ALL_DISTRIBUTIONS, shareableOnly: true };

/** What the user may share from: none until the gateway has answered. */
export function useUserDistribution() {
  const { data, ...query } = useCustomQuery(GET_USER_DISTRIBUTION, { variables: SHAREABLE });
  return { ...query, data: data?.authenticatedUser?.genericDistributions?.items };
}
