import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { GET_AUTHENTICATED_USER_OFFERWALL } from '@/data/shops';

import { isSameId } from './catalogueInfos';

/** Enough for thousands of shops over a slow network. */
const CATALOGUE_TIMEOUT = 60_000;

/** Loads a wallet's catalogue. Retries once if the gateway returns another wallet's. */
export function useCatalogueRequest(endowmentId: number | undefined) {
  const [retriedId, setRetriedId] = useState<number>();
  const {
    data,
    error,
    loading,
    refetch: refetchQuery,
  } = useCustomQuery(GET_AUTHENTICATED_USER_OFFERWALL, {
    variables: { walletId: endowmentId ?? 0 },
    skip: endowmentId === undefined,
    // Normalizing and persisting thousands of shops is not worth it: they are only read here.
    fetchPolicy: 'no-cache',
    context: { timeLimit: CATALOGUE_TIMEOUT, skipResend: true },
  });
  const response = data?.authenticatedUser?.endowmentDetail ?? undefined;
  const isWrong = !!data && !isSameId(response?.id, endowmentId);
  if (isWrong && retriedId !== endowmentId) setRetriedId(endowmentId);

  const refetch = async () => {
    await refetchQuery().catch(() => undefined);
  };
  const retry = useEffectEvent(() => void refetch());
  useLayoutEffect(() => {
    if (retriedId !== undefined) retry();
  }, [retriedId]);

  // `null` is a wallet without shops; `undefined` means that they could not be read.
  const catalogue = isWrong || response?.filteredShops === undefined ? undefined : response;
  // If a refresh fails, the shops already loaded stay.
  return {
    catalogue,
    loading,
    error,
    hasFailed: !loading && !catalogue && (!!error || isWrong),
    refetch,
  };
}
