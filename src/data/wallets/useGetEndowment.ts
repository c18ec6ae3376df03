import type { Endowment } from './documents';
import { useWallets } from './useWallets';

/** By the wallet's id, which routes carry, or by the endowment's own: links may have either. */
const findEndowment = (endowments: readonly Endowment[], id: string) =>
  endowments.find((one) => String(one.wallet.id) === id) ??
  endowments.find((one) => String(one.id) === id) ??
  null;

/**
 * The user's endowment in a wallet: null when the list holds none, absent while that is not known. The
 * list may be an earlier one until `loading` ends.
 */
export function useGetEndowment(id: string) {
  const { wallets, error, loading, refetch } = useWallets({ fetchPolicy: 'cache-and-network' });
  const endowment = wallets && findEndowment(wallets, id);

  return {
    // What is missing from an old list, or from a part of one, may be there.
    endowment: endowment === null && error ? undefined : endowment,
    error: loading || endowment ? null : error,
    loading,
    refetchEndowments: refetch,
  };
}
