import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER, useAuth } from '@/core/session';

/** Whether the user has a meal card at all. */
export function useIsFoodIsSubscribed() {
  const { isSignout } = useAuth();
  const { data, ...query } = useCustomQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    // Other fields of the user may be missing.
    returnPartialData: true,
    skip: isSignout,
  });
  const hasMealCard = data?.authenticatedUser?.foodIsUserWalletExists;
  return { ...query, isFoodIsSubscribed: hasMealCard === true, isKnown: hasMealCard !== undefined };
}
