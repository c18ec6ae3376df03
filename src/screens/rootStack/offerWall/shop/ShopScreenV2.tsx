import { NetworkStatus } from '@apollo/client';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useUserLanguage } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import { GET_SHOP_DETAIL } from '@/data/shops';
import { useGetEndowment } from '@/data/wallets';
import { GenericErrorComponent, OfflineScreen } from '@/shared/components';

import { ShopScreenContent } from './ShopScreenContent';
import type { EndowmentStackParams } from '../routes';

/** What a shop sells with one of the user's wallets, and under which conditions. */
export function ShopScreenV2() {
  const { shopId, walletId } = useRoute<RouteProp<EndowmentStackParams, 'Shop'>>().params;
  const { isOffline } = useAppFeatures().appFeatures;
  const language = useUserLanguage();
  const details = useCustomQuery(GET_SHOP_DETAIL, {
    variables: { shopIds: [Number(shopId)], language },
    fetchPolicy: 'no-cache',
  });
  const wallets = useGetEndowment(String(walletId));

  const hasFailed = Boolean(details.error ?? wallets.error);
  // The offline page stays while it asks again.
  const isAskedAgain = details.networkStatus === NetworkStatus.refetch && !details.data;

  const fetchAgain = () =>
    Promise.all([details.error && details.refetch(), wallets.error && wallets.refetchEndowments()]);

  const recover = useEffectEvent(() => {
    if (hasFailed) fetchAgain().catch(() => undefined);
  });
  useLayoutEffect(() => {
    if (!isOffline) recover();
  }, [isOffline]);

  if (isOffline && (hasFailed || isAskedAgain)) {
    return <OfflineScreen networkStatus={details.networkStatus} refetch={fetchAgain} />;
  }
  if (hasFailed) return <GenericErrorComponent />;
  return (
    <ShopScreenContent
      key={shopId}
      isLoading={details.loading || (wallets.loading && !wallets.endowment)}
      shop={details.data?.shops[0]}
      endowment={wallets.endowment}
    />
  );
}
