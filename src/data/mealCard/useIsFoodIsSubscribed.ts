import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER, useAuth } from '@/core/session';

/** Whether the user has a meal card at all. */
export function useIsFoodIsSubscribed() {
  const { isSignout } = useAuth();
  const { data, ...query } = useCustomQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    // Whatever else of the user is missing does not matter here.
    returnPartialData: true,
    skip: isSignout,
  });
  const hasMealCard = data?.authenticatedUser?.foodIsUserWalletExists;
  return { ...query, isFoodIsSubscribed: hasMealCard === true, isKnown: hasMealCard !== undefined };
}
