import { NetworkStatus } from '@apollo/client';

import { useCurrentConnectivity } from '@/core/connectivity';
import { useAuth } from '@/core/session';
import { useIsFoodIsSubscribed } from '@/data/mealCard';
import { useIsModuleSubscribed } from '@/data/modules';
import { useWallets } from '@/data/wallets';

function combine(statuses: NetworkStatus[]): NetworkStatus {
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
  const parts = [{ ...endowments, isKnown: wallets !== undefined }, gestion, food];

  const error = parts.find((part) => part.error)?.error;
  const networkStatus = combine(parts.map((part) => part.networkStatus));
  const hasApiProblem = useCurrentConnectivity(networkStatus, error) === 'API_PROBLEM';

  const subscriptions = {
    isFoodIsSubscribed: food.isFoodIsSubscribed,
    isGestionIsSubscribed: gestion.isSubscribed,
    isDiscountSubscribed:
      wallets?.some((one) => one.wallet.distributionAvailable === false) === true,
    isBenefitsSubscribed:
      wallets?.some((one) => one.wallet.distributionAvailable === true) === true,
  };

  const unknown = isSignout ? [] : parts.filter(({ isKnown }) => !isKnown);
  const failed = parts.filter((part) => part.error || (unknown.includes(part) && !part.loading));

  return {
    ...subscriptions,
    nbbOfTabs: hasApiProblem ? 0 : Object.values(subscriptions).filter(Boolean).length,
    /** Tabs may be missing: a subscription is known neither from the cache nor from the gateway. */
    isIncomplete: unknown.length > 0,
    /** An unknown subscription is still loading. */
    loading: unknown.some((part) => part.loading),
    hasFailed: failed.length > 0,
    error,
    refetch: () => Promise.allSettled(failed.map((part) => part.refetch())),
  };
}

export type HomeTabs = ReturnType<typeof useInitTabBar>;

export type Subscriptions = Pick<
  HomeTabs,
  'isFoodIsSubscribed' | 'isGestionIsSubscribed' | 'isDiscountSubscribed' | 'isBenefitsSubscribed'
>;
