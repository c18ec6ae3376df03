import { hasFieldFailed, useCustomQuery } from '@/core/gateway';

import { GET_USER_DISTRIBUTION, SHAREABLE_DISTRIBUTIONS } from './documents';

/** The amounts that the user can share; undefined until loaded. */
export function useUserDistribution() {
  const { data, error, ...query } = useCustomQuery(GET_USER_DISTRIBUTION, {
    variables: SHAREABLE_DISTRIBUTIONS,
  });
  return {
    ...query,
    data: data?.authenticatedUser?.genericDistributions?.items,
    // Ignore failures in the other lists of the same response.
    error: hasFieldFailed(error, 'authenticatedUser', 'genericDistributions') ? error : undefined,
  };
}
