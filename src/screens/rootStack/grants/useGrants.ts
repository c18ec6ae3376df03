import { useCustomQuery } from '@/core/gateway';
import { GET_AUTHENTICATED_USER_SITUATIONS, type ListedSituation } from '@/data/grants';
import type { Loadable } from '@/shared/page';

import { isRead } from './rules/eligibility';

/** The grants of all the user's employers, in the gateway's order; with an error where some are missing. */
export function useGrants(): Loadable<ListedSituation[]> {
  const { data, error, loading, refetch } = useCustomQuery(GET_AUTHENTICATED_USER_SITUATIONS);
  const employers = data?.authenticatedUser?.memberOf ?? [];
  const all = employers.flatMap(({ situations }) => situations?.situations ?? []);
  const situations = all.filter(isRead);
  const isMissing = situations.length < all.length;
  return {
    data: data && situations,
    error: error ?? (isMissing ? new Error('A grant could not be read') : undefined),
    loading,
    refetch,
  };
}
