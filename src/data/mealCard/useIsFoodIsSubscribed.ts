import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER, useAuth } from '@/core/session';

/** Whether the user has a meal card at all. */
export function useIsFoodIsSubscribed() {
  const { isSignout } = useAuth();
  const { data, loading, networkStatus, error, refetch } = useCustomQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    skip: isSignout,
  });
  const isFoodIsSubscribed = data?.authenticatedUser?.foodIsUserWalletExists === true;
  return { isFoodIsSubscribed, loading, called: !isSignout, networkStatus, error, refetch };
}
