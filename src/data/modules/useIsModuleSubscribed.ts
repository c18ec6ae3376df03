import { useCustomQuery } from '@/core/gateway';
import { useAuth } from '@/core/session';
import type { ResultOf } from '@/graphql/graphql';

import { IS_MODULE_SUBSCRIBED } from './documents';

type User = NonNullable<ResultOf<typeof IS_MODULE_SUBSCRIBED>['authenticatedUser']>;
type Entry = NonNullable<User['allOrganizationSpecificData']>[number];

/** False if this employer's answer could not be read: the field is undefined then. */
const isTold = (entry: Entry) =>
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
  // One employer's yes is enough; a no needs the answers of all, cached or fresh.
  const isWhole = query.error ? organizations?.every(isTold) === true : organizations !== undefined;
  const isKnown = isSubscribed || isWhole;
  return { ...query, isSubscribed, isKnown };
}
