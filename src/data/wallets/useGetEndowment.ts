import { useCustomQuery } from '@/core/gateway';

import { CURRENT_USER_ENDOWMENTS, type Endowment } from './documents';

/** By the wallet's id, which routes carry, or by the endowment's own: links may have either. */
const findEndowment = (endowments: readonly (Endowment | null)[], id: string) =>
  endowments.find((one) => String(one?.wallet.id) === id) ??
  endowments.find((one) => String(one?.id) === id) ??
  null;

/**
 * The user's endowment in a wallet: absent while the list is not there, null when it holds none.
 * The list may be an earlier one until `loading` ends.
 */
export function useGetEndowment(id: string) {
  const { data, error, loading, refetch } = useCustomQuery(CURRENT_USER_ENDOWMENTS, {
    fetchPolicy: 'cache-and-network',
  });
  const endowments = data?.authenticatedUser?.endowments;
  const endowment = endowments && findEndowment(endowments, id);
  const isSettled = loading || endowment;

  return {
    endowment,
    error: isSettled ? null : (error ?? new Error('No endowment found')),
    loading,
    refetchEndowments: refetch,
  };
}
