import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

import { GET_INFORMATIONS_TOP_UP } from './documents';
import { useBeneficiaryId } from './useBeneficiaryId';

/** Whether a bank card pays what the meal card cannot, and which one. */
export function useInformationsTopUp(fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const beneficiaryId = useBeneficiaryId();
  const { data, loading, error, refetch } = useQuery(GET_INFORMATIONS_TOP_UP, {
    variables: { beneficiaryId },
    skip: !beneficiaryId,
    fetchPolicy,
  });
  const information = data?.informationsTopUp ?? undefined;
  const isMissing = data !== undefined && !information;
  return {
    data: information,
    loading,
    error: error ?? (isMissing ? new Error('No top-up state came back') : undefined),
    refetch,
  };
}
