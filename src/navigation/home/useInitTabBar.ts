import { NetworkStatus } from '@apollo/client';

import { useCurrentConnectivity } from '@/core/connectivity';
import { useAuth } from '@/core/session';
import { useIsFoodIsSubscribed } from '@/data/mealCard';
import { useIsModuleSubscribed } from '@/data/modules';
import { useWallets } from '@/data/wallets';

function combineStatuses(statuses: NetworkStatus[]): NetworkStatus {
  if (statuses.every((status) => status === NetworkStatus.ready)) return NetworkStatus.ready;
  return statuses.includes(NetworkStatus.error) ? NetworkStatus.error : NetworkStatus.loading;
}

/** Loads the user's subscriptions, which determine the home's tabs. */
export function useInitTabBar() {
  const { isSignout } = useAuth();
  const food = useIsFoodIsSubscribed();
  const gestion = useIsModuleSubscribed('gestion');
  const { wallets, ...endowments } = useWallets({
    fetchPolicy: 'cache-and-network',
    skip: isSignout,
  });
  const queries = [{ ...endowments, isKnown: wallets !== undefined }, gestion, food];

  const error = queries.find((query) => query.error)?.error;
  const networkStatus = combineStatuses(queries.map((query) => query.networkStatus));
  const hasApiProblem = useCurrentConnectivity(networkStatus, error) === 'API_PROBLEM';

  const subscriptions = {
    isFoodIsSubscribed: food.isFoodIsSubscribed,
    isGestionIsSubscribed: gestion.isSubscribed,
    isDiscountSubscribed:
      wallets?.some(({ wallet }) => wallet.distributionAvailable === false) === true,
    isBenefitsSubscribed:
      wallets?.some(({ wallet }) => wallet.distributionAvailable === true) === true,
  };

  const unknownQueries = isSignout ? [] : queries.filter(({ isKnown }) => !isKnown);
  const failedQueries = queries.filter(
    (query) => query.error || (unknownQueries.includes(query) && !query.loading),
  );

  return {
    ...subscriptions,
    nbbOfTabs: hasApiProblem ? 0 : Object.values(subscriptions).filter(Boolean).length,
    /** Tabs may be missing: a subscription is known neither from the cache nor from the gateway. */
    isIncomplete: unknownQueries.length > 0,
    /** An unknown subscription is still loading. */
    loading: unknownQueries.some((query) => query.loading),
    hasFailed: failedQueries.length > 0,
    error,
    refetch: () => Promise.allSettled(failedQueries.map((query) => query.refetch())),
  };
}

export type HomeTabs = ReturnType<typeof useInitTabBar>;

export type Subscriptions = Pick<
  HomeTabs,
  'isFoodIsSubscribed' | 'isGestionIsSubscribed' | 'isDiscountSubscribed' | 'isBenefitsSubscribed'
>;
