import { useCustomQuery } from '@/core/gateway';
import { GET_AUTHENTICATED_USER_GRANTS, type OfferWall } from '@/data/shops';

import { getShops } from './catalogueInfos';

/** The grants with which employers cover part of the price in the catalogue's shops. */
export function useGrantsRequest(walletId: number | undefined, catalogue: OfferWall | undefined) {
  const { data, loading } = useCustomQuery(GET_AUTHENTICATED_USER_GRANTS, {
    variables: {
      walletId: walletId ?? 0,
      shopId: catalogue ? getShops(catalogue).map(({ shop }) => shop.id) : [],
    },
    skip: walletId === undefined || !catalogue,
    fetchPolicy: 'no-cache',
  });
  return { grants: data?.authenticatedUser?.endowmentDetail?.grants, loading };
}
