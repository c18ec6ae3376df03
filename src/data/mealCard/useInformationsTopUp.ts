import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { GET_INFORMATIONS_TOP_UP } from './documents';
import { forgetSettledPayment } from './topUpPayment';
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
  const isRead = information !== undefined && !loading;
  useEffect(() => {
    if (isRead) forgetSettledPayment(beneficiaryId, information).catch(() => undefined);
  }, [isRead, beneficiaryId, information]);
  const isMissing = data !== undefined && !information;
  return {
    data: information,
    loading,
    error: error ?? (isMissing ? new Error('No top-up state came back') : undefined),
    refetch,
  };
}
