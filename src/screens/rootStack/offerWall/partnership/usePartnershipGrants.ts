import { useCustomQuery } from '@/core/gateway';
import { useUserLanguage } from '@/core/localization';
import { useNow } from '@/core/state';
import {
  GET_AUTHENTICATED_USER_GRANTS,
  GET_AUTHENTICATED_USER_OFFERWALL,
  GET_SHOP_DETAIL,
} from '@/data/shops';

import { choosePartnershipGrant } from './partnershipGrant';

/** The employer's grant for the partner's gift cards, and the shop that sells them. */
export function usePartnershipGrants(walletId: number | undefined) {
  const language = useUserLanguage();
  const catalogueQuery = useCustomQuery(GET_AUTHENTICATED_USER_OFFERWALL, {
    variables: { walletId: walletId ?? 0 },
    skip: walletId === undefined,
    fetchPolicy: 'cache-first',
  });
  const offers = catalogueQuery.data?.authenticatedUser?.endowmentDetail?.filteredShops?.items;
  const grantsQuery = useCustomQuery(GET_AUTHENTICATED_USER_GRANTS, {
    variables: { walletId: walletId ?? 0, shopId: offers?.map(({ shop }) => shop.id) ?? [] },
    skip: walletId === undefined || !offers,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const now = useNow();
  const grants = grantsQuery.data?.authenticatedUser?.endowmentDetail?.grants ?? [];
  const grant = choosePartnershipGrant(grants, now);

  const offer = offers?.find(({ shop }) => shop.id === grant?.shops[0]?.id);
  const detailsQuery = useCustomQuery(GET_SHOP_DETAIL, {
    variables: { shopIds: offer ? [offer.shop.id] : [], language },
    skip: !offer,
    fetchPolicy: 'no-cache',
  });
  const failedQueries = [catalogueQuery, grantsQuery, detailsQuery].filter(({ error }) => error);
  return {
    grant,
    shop: detailsQuery.data?.shops[0],
    discountRatio: offer?.discountRatio ?? undefined,
    loading: catalogueQuery.loading || grantsQuery.loading,
    error: failedQueries[0]?.error,
    refetch: () => Promise.all(failedQueries.map((query) => query.refetch())),
    /** The grants have been requested. */
    called: Boolean(offers),
  };
}
