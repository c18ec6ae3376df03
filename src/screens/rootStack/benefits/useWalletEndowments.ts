import { useCustomQuery } from '@/core/gateway';

import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets';

import { discountWallets, poolWallets } from './orderWallets';

function useEndowments() {
  const { data, loading, refetch } = useCustomQuery(CURRENT_USER_ENDOWMENTS, {
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const endowments = (data?.authenticatedUser?.endowments ?? []).filter((one) => one !== null);
  return { endowments, loadingEndowments: loading, refetchEndowments: refetch };
}

export function useGetBenefitsEndowments() {
  const { endowments, ...query } = useEndowments();
  return { benefitsEndowments: poolWallets(endowments), ...query };
}

export function useGetDiscountEndowments() {
  const { endowments, ...query } = useEndowments();
  return { discountEndowments: discountWallets(endowments), ...query };
}
