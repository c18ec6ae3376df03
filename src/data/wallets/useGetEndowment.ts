import { useCustomQuery } from '@/core/gateway';

import { CURRENT_USER_ENDOWMENTS } from './documents';

/**
 * The user's endowment of this id: absent while the list is not there, null when it holds none.
 * The list may be an earlier one until `loading` ends.
 */
export function useGetEndowment(id: string) {
  const { data, error, loading, refetch } = useCustomQuery(CURRENT_USER_ENDOWMENTS, {
    fetchPolicy: 'cache-and-network',
  });
  const endowments = data?.authenticatedUser?.endowments;
  const endowment = endowments && (endowments.find((one) => String(one?.id) === id) ?? null);
  const isSettled = loading || endowment;

  return {
    endowment,
    error: isSettled ? null : (error ?? new Error('No endowment found')),
    loading,
    refetchEndowments: refetch,
  };
}
