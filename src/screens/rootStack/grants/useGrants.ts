import { useCustomQuery } from '@/core/gateway';
import { GET_AUTHENTICATED_USER_SITUATIONS, type ListedSituation } from '@/data/grants';
import type { Loadable } from '@/shared/page';

import { hasPerk } from './rules/eligibility';

/** The grants of all employers, in the gateway's order. `error` is set if any is missing. */
export function useGrants(): Loadable<ListedSituation[]> {
  const { data, error, loading, refetch } = useCustomQuery(GET_AUTHENTICATED_USER_SITUATIONS);
  const employers = data?.authenticatedUser?.memberOf ?? [];
  const all = employers.flatMap(({ situations }) => situations?.situations ?? []);
  const situations = all.filter(hasPerk);
  const isMissing = situations.length < all.length;
  return {
    data: data && situations,
    error: error ?? (isMissing ? new Error('A grant could not be read') : undefined),
    loading,
    refetch,
  };
}
