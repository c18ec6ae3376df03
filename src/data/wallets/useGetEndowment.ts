import type { Endowment } from './documents';
import { useWallets } from './useWallets';

/** By the wallet's id, which routes carry, or by the endowment's own: links may have either. */
const findEndowment = (endowments: readonly Endowment[], id: string) =>
  endowments.find((one) => String(one.wallet.id) === id) ??
  endowments.find((one) => String(one.id) === id) ??
  null;

/**
 * The user's endowment in a wallet: absent while the list is not there, null when it holds none.
 * The list may be an earlier one until `loading` ends.
 */
export function useGetEndowment(id: string) {
  const { wallets, error, loading, refetch } = useWallets({ fetchPolicy: 'cache-and-network' });
  const endowment = wallets && findEndowment(wallets, id);
  const isSettled = loading || endowment;

  return {
    endowment,
    error: isSettled ? null : (error ?? new Error('No endowment found')),
    loading,
    refetchEndowments: refetch,
  };
}
