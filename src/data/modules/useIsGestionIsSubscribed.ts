import { useCustomQuery } from '@/core/gateway';
import { useAuth } from '@/core/session';

import { IS_MODULE_SUBSCRIBED } from './documents';

/** Whether an employer of the user gives grants on request. */
export function useIsGestionIsSubscribed() {
  const { isSignout } = useAuth();
  const { data, ...query } = useCustomQuery(IS_MODULE_SUBSCRIBED, {
    variables: { moduleCode: 'gestion' },
    fetchPolicy: 'cache-first',
    skip: isSignout,
  });
  const organizations = data?.authenticatedUser?.allOrganizationSpecificData;
  const isGestionIsSubscribed =
    organizations?.some((entry) => entry?.organization?.isModuleSubscribed === true) === true;
  // One employer's yes is enough; a no needs the answers of all.
  const isKnown = isGestionIsSubscribed || (organizations !== undefined && !query.error);
  return { ...query, isGestionIsSubscribed, isKnown };
}
