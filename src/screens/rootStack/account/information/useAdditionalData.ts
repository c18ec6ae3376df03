import { useCustomQuery } from '@/core/gateway';
import { GET_ALL_ADDITIONAL_DATA } from '@/data/profile';

import { toOrganisations } from './additionalData';

/** The employers' questions with the user's answers. */
export function useAdditionalData() {
  const { data, loading, error, refetch } = useCustomQuery(GET_ALL_ADDITIONAL_DATA, {
    fetchPolicy: 'cache-and-network',
  });
  const allAdditionalData = toOrganisations(data?.authenticatedUser?.extendedProfiles);
  return { allAdditionalData, loading, error, refetch };
}
