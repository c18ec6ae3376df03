import { useCustomQuery } from '@/core/gateway';
import { useAuth } from '@/core/session';
import type { ResultOf } from '@/graphql/graphql';

import { IS_MODULE_SUBSCRIBED } from './documents';

type User = NonNullable<ResultOf<typeof IS_MODULE_SUBSCRIBED>['authenticatedUser']>;
type Entry = NonNullable<User['allOrganizationSpecificData']>[number];

/** False if the field of this employer could not be read: it is undefined then. */
const isLoaded = (entry: Entry) =>
  entry?.organization === null || entry?.organization?.isModuleSubscribed !== undefined;

/** Whether any of the user's employers offers grants on request ("gestion") or newsletters. */
export function useIsModuleSubscribed(moduleCode: 'gestion' | 'newsletter') {
  const { isSignout } = useAuth();
  const { data, ...query } = useCustomQuery(IS_MODULE_SUBSCRIBED, {
    variables: { moduleCode },
    skip: isSignout,
  });
  const organizations = data?.authenticatedUser?.allOrganizationSpecificData;
  const isSubscribed =
    organizations?.some((entry) => entry?.organization?.isModuleSubscribed === true) === true;
  // One subscribed employer is enough. "None" needs the data of all employers, cached or fresh.
  const isComplete = query.error
    ? organizations?.every(isLoaded) === true
    : organizations !== undefined;
  const isKnown = isSubscribed || isComplete;
  return { ...query, isSubscribed, isKnown };
}
