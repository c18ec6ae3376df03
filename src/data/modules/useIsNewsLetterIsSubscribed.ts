import { useCustomQuery } from '@/core/gateway';

import { IS_MODULE_SUBSCRIBED } from './documents';

/** Whether an employer of the user sends newsletters. */
export function useIsNewsLetterIsSubscribed() {
  const { data, loading, error, refetch } = useCustomQuery(IS_MODULE_SUBSCRIBED, {
    variables: { moduleCode: 'newsletter' },
  });
  const organizations = data?.authenticatedUser?.allOrganizationSpecificData;
  const isNewsLetterIsSubscribed =
    organizations?.some((entry) => entry?.organization?.isModuleSubscribed === true) === true;
  return { isNewsLetterIsSubscribed, loading, error, refetch };
}
