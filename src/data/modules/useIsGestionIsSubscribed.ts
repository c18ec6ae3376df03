import { useCustomQuery } from '@/core/gateway';
import { useAuth } from '@/core/session';

import { IS_MODULE_SUBSCRIBED } from './documents';

/** Whether an employer of the user gives grants on request. */
export function useIsGestionIsSubscribed() {
  const { isSignout } = useAuth();
  const { data, loading, networkStatus, error, refetch } = useCustomQuery(IS_MODULE_SUBSCRIBED, {
    variables: { moduleCode: 'gestion' },
    fetchPolicy: 'cache-first',
    skip: isSignout,
  });
  const organizations = data?.authenticatedUser?.allOrganizationSpecificData ?? [];
  const isGestionIsSubscribed = organizations.some(
    (entry) => entry?.organization?.isModuleSubscribed === true,
  );
  return { isGestionIsSubscribed, loading, called: !isSignout, networkStatus, error, refetch };
}
