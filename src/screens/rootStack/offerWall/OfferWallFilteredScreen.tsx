import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { useOfferWallInfos } from '@/data/shops';
import { useGetEndowment, walletBalance } from '@/data/wallets';
import { whenIdle } from '@/platform/whenIdle';
import { GenericErrorComponent } from '@/shared/components';

import { holdsCatalogueOf } from './catalogue/offerWallRecord';
import { HeaderBalance } from './header/HeaderBalance';
import { shortenTitle } from './header/headerTitle';
import { OfferWallHeaderAnimationProvider } from './header/OfferWallHeaderAnimationProvider';
import { OfferWallList } from './list/OfferWallList';

/** Search results. Unmounting clears the search, however the user leaves. */
export function OfferWallFilteredScreen() {
  const navigation = useNavigation();
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const { searchKeyword = '', filteredShopId, endowment } = offerWallInfos;
  // The record's balance dates from when the catalogue was loaded.
  const balance = walletBalance(useGetEndowment(String(endowment?.wallet.id)).endowment);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: shortenTitle(searchKeyword),
      headerRight: () => <HeaderBalance balance={balance} />,
    });
  }, [navigation, searchKeyword, balance]);

  const endowmentId = endowment?.id;
  useEffect(
    () => () =>
      void whenIdle(() => {
        if (holdsCatalogueOf(endowmentId))
          setOfferWallInfos({ searchKeyword: '', filteredShopId: [] });
      }),
    [endowmentId, setOfferWallInfos],
  );

  if (!endowment || filteredShopId.length === 0) return <GenericErrorComponent />;
  return (
    <OfferWallHeaderAnimationProvider>
      <OfferWallList loading={false} />
    </OfferWallHeaderAnimationProvider>
  );
}
