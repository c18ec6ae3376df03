import type { Endowment } from './documents';
import { useWallets } from './useWallets';

/** Matches the wallet's id, as routes pass it, or the endowment's own: links may have either. */
const findEndowment = (endowments: readonly Endowment[], id: string) =>
  endowments.find(({ wallet }) => String(wallet.id) === id) ??
  endowments.find((endowment) => String(endowment.id) === id) ??
  null;

/**
 * The user's endowment in a wallet: null if there is none, undefined while that is unknown. It may
 * come from a stale list while `loading`.
 */
export function useGetEndowment(id: string) {
  const { wallets, error, loading, refetch } = useWallets({ fetchPolicy: 'cache-and-network' });
  const endowment = wallets && findEndowment(wallets, id);

  return {
    // A stale or partial list doesn't prove that there is none.
    endowment: endowment === null && error ? undefined : endowment,
    error: loading || endowment ? null : error,
    loading,
    refetchEndowments: refetch,
  };
}
