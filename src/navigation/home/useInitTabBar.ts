import { NetworkStatus, type WatchQueryFetchPolicy } from '@apollo/client';

import { useCurrentConnectivity } from '@/core/connectivity';
import { useCustomQuery } from '@/core/gateway';
import { useAuth } from '@/core/session';
import { useIsFoodIsSubscribed } from '@/data/mealCard';
import { useIsGestionIsSubscribed } from '@/data/modules';
import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets';

function combine(statuses: NetworkStatus[]): NetworkStatus {
  if (statuses.every((status) => status === NetworkStatus.ready)) return NetworkStatus.ready;
  return statuses.includes(NetworkStatus.error) ? NetworkStatus.error : NetworkStatus.loading;
}

/** What the user has subscribed to, and so which tabs the home has. */
export function useInitTabBar(fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const { isSignout } = useAuth();
  const food = useIsFoodIsSubscribed();
  const gestion = useIsGestionIsSubscribed();
  const endowments = useCustomQuery(CURRENT_USER_ENDOWMENTS, {
    fetchPolicy,
    nextFetchPolicy: 'cache-first',
    skip: isSignout,
  });

  const networkStatus = combine([
    endowments.networkStatus,
    gestion.networkStatus,
    food.networkStatus,
  ]);
  const error = endowments.error ?? gestion.error ?? food.error;
  const hasApiProblem = useCurrentConnectivity(networkStatus, error) === 'API_PROBLEM';

  const wallets = endowments.data?.authenticatedUser?.endowments ?? [];
  const subscriptions = {
    isFoodIsSubscribed: food.isFoodIsSubscribed,
    isGestionIsSubscribed: gestion.isGestionIsSubscribed,
    isDiscountSubscribed: wallets.some((one) => one?.wallet?.distributionAvailable === false),
    isBenefitsSubscribed: wallets.some((one) => one?.wallet?.distributionAvailable === true),
  };

  return {
    ...subscriptions,
    nbbOfTabs: hasApiProblem ? 0 : Object.values(subscriptions).filter(Boolean).length,
    calledFood: food.called,
    calledGestion: gestion.called,
    calledEndowments: !isSignout,
    loading: food.loading || gestion.loading || endowments.loading,
    networkStatus,
    error,
    refetch: () => Promise.allSettled([food.refetch(), gestion.refetch(), endowments.refetch()]),
  };
}

export type Subscriptions = Pick<
  ReturnType<typeof useInitTabBar>,
  'isFoodIsSubscribed' | 'isGestionIsSubscribed' | 'isDiscountSubscribed' | 'isBenefitsSubscribed'
>;
