import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { updateRequiredError } from '@/core/gateway';
import { useSignedInUser, withSignedInUser } from '@/core/session';

import { GET_INFORMATIONS_TOP_UP } from './documents';
import { toTopUp } from './fetchTopUp';
import { removeSettledPayment } from './topUpPayment';

/** Whether a linked bank card covers what the meal card can't, and which one. */
export function useInformationsTopUp(fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const user = useSignedInUser();
  const { data, loading, error, refetch } = withSignedInUser(
    user,
    useQuery(GET_INFORMATIONS_TOP_UP, {
      variables: { beneficiaryId: user.id },
      skip: !user.id,
      fetchPolicy,
    }),
  );
  const information = toTopUp(data);
  const isRead = information !== undefined && !loading;
  useEffect(() => {
    if (isRead) removeSettledPayment(user.id, information).catch(() => undefined);
  }, [isRead, user.id, information]);
  // Loaded without an error, but this version can't interpret it.
  const versionError = data && !information ? updateRequiredError : undefined;
  return { data: information, loading, error: error ?? versionError, refetch };
}
