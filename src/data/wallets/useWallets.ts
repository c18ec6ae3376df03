import { isFullyLoaded, useCustomQuery } from '@/core/gateway';

import { CURRENT_USER_ENDOWMENTS, type Endowment } from './documents';

/** Skips wallets that could not be read, or whose kind is unknown; the others still show. */
const isRead = (endowment: Partial<Endowment> | null): endowment is Endowment =>
  endowment?.wallet != null && isFullyLoaded(endowment.wallet.distributionAvailable);

type Options = { fetchPolicy: 'cache-and-network' | 'cache-first'; skip?: boolean };

/** The wallets that could be read, with an error if others are missing. */
export function useWallets(options: Options) {
  const { data, error, ...query } = useCustomQuery(CURRENT_USER_ENDOWMENTS, options);
  const all = data?.authenticatedUser?.endowments;
  const wallets = all?.filter(isRead);
  const isMissing = wallets?.length !== all?.length;
  return {
    ...query,
    wallets: isMissing && wallets?.length === 0 ? undefined : wallets,
    error: error ?? (isMissing ? new Error('A wallet could not be read') : undefined),
  };
}
