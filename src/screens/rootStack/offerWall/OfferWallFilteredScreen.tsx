import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { useOfferWallInfos } from '@/data/shops';
import { whenIdle } from '@/platform/whenIdle';
import { GenericErrorComponent } from '@/shared/components';

import { HeaderBalance } from './header/HeaderBalance';
import { shortenTitle } from './header/headerTitle';
import { OfferWallHeaderAnimationProvider } from './header/OfferWallHeaderAnimationProvider';
import { OfferWallList } from './list/OfferWallList';

const noMoney = { value: '0', currency: 'EUR' };

/** The shops that a search has found. The search ends with this screen, however it is left. */
export function OfferWallFilteredScreen() {
  const navigation = useNavigation();
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const { searchKeyword = '', filteredShopId, endowment } = offerWallInfos;
  const balance = endowment?.remainingAmount ?? noMoney;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: shortenTitle(searchKeyword),
      headerRight: () => <HeaderBalance balance={balance} />,
    });
  }, [navigation, searchKeyword, balance]);

  useEffect(
    () => () => void whenIdle(() => setOfferWallInfos({ searchKeyword: '', filteredShopId: [] })),
    [setOfferWallInfos],
  );

  if (!endowment || filteredShopId.length === 0) return <GenericErrorComponent />;
  return (
    <OfferWallHeaderAnimationProvider>
      <OfferWallList loading={false} />
    </OfferWallHeaderAnimationProvider>
  );
}
