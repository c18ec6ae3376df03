import { useWallets, type Endowment } from '@/data/wallets';

import { getDiscountWallets, getPoolWallets } from './orderWallets';

function useOrderedWallets(order: (wallets: readonly Endowment[]) => Endowment[]) {
  // Always fetch: a cached list doesn't say whether a part of it could not be read.
  const { wallets = [], ...query } = useWallets({ fetchPolicy: 'cache-and-network' });
  return { ...query, data: order(wallets) };
}

export const useGetBenefitsEndowments = () => useOrderedWallets(getPoolWallets);
export const useGetDiscountEndowments = () => useOrderedWallets(getDiscountWallets);
