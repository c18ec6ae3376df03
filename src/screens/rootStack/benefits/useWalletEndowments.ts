import { useWallets, type Endowment } from '@/data/wallets';

import { discountWallets, poolWallets } from './orderWallets';

function useOrderedWallets(order: (wallets: readonly Endowment[]) => Endowment[]) {
  const { wallets = [], ...query } = useWallets({ fetchPolicy: 'cache-first' });
  return { ...query, data: order(wallets) };
}

export const useGetBenefitsEndowments = () => useOrderedWallets(poolWallets);
export const useGetDiscountEndowments = () => useOrderedWallets(discountWallets);
