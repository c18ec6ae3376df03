import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { useOfferWallInfos } from '@/data/shops';
import { useGetEndowment, walletBalance } from '@/data/wallets';
import { GenericEmptyState, GenericErrorComponent } from '@/shared/components';
import { useIsTrueFor } from '@/shared/hooks';
import { LoadError } from '@/shared/page';
import { useScreenSpacing, View } from '@qirv-uikit';

import { chooseView } from './catalogue/offerWallView';
import { useOfferWallCatalogue } from './catalogue/useOfferWallCatalogue';
import { emptyBox } from './emptyBox';
import { HeaderBalance } from './header/HeaderBalance';
import { shortenTitle } from './header/headerTitle';
import { OfferWallHeaderAnimationProvider } from './header/OfferWallHeaderAnimationProvider';
import { LIST_ENTRANCE_TIME, OfferWallList } from './list/OfferWallList';
import { OfferWallLoader } from './OfferWallLoader';
import type { EndowmentStackParams } from './routes';

export function OfferWallScreen() {
  return (
    <OfferWallHeaderAnimationProvider>
      <OfferWall />
    </OfferWallHeaderAnimationProvider>
  );
}

function OfferWall() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const { params } = useRoute<RouteProp<EndowmentStackParams, 'OfferWall'>>();
  const navigation = useNavigation();
  const translate = useTranslationApi();
  const { searchKeyword } = useOfferWallInfos().offerWallInfos;

  const wallets = useGetEndowment(String(params.id));
  const { endowment } = wallets;
  const catalogue = useOfferWallCatalogue(endowment, params);
  const view = chooseView({
    endowment,
    areWalletsLoading: wallets.loading,
    hasCatalogueFailed: catalogue.hasFailed,
    isCatalogueReady: catalogue.isReady,
    shopCount: catalogue.shops?.length ?? 0,
  });

  // The list fades in over the loader, so that no blank page comes between them.
  const hasListFadedIn = useIsTrueFor(view === 'shops', LIST_ENTRANCE_TIME);
  const isLoaderVisible = view === 'loading' || (view === 'shops' && !hasListFadedIn);

  const wallet = endowment?.wallet;
  const name = translate(wallet?.names)?.text;
  const title = name ? shortenTitle(name) : '';
  const balance = view === 'loading' ? undefined : walletBalance(endowment);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: title,
      headerRight: () => <HeaderBalance balance={balance} />,
    });
  }, [navigation, title, balance]);

  const trackView = useEffectEvent(() => {
    if (!wallet) return;
    void track('walletViewed', {
      wallet_id: wallet.id,
      wallet_balance: endowment?.remainingAmount?.value,
      wallet_name: name,
      wallet_type: wallet.type,
    });
  });
  useEffect(() => trackView(), []);

  switch (view) {
    case 'noWallets':
      return <LoadError error={wallets.error} onRetry={() => wallets.refetchEndowments()} />;
    case 'noCatalogue':
      return <LoadError error={catalogue.error} onRetry={catalogue.refetch} />;
    case 'unknownWallet':
      return <GenericErrorComponent onPress={navigation.goBack} />;
  }
  return (
    <View testID="tivra-offerwall-container" flex={1} backgroundColor="mainBackground">
      {isLoaderVisible && (
        <View style={StyleSheet.absoluteFill}>
          <OfferWallLoader testID="tivra-offerWall-loading" />
        </View>
      )}
      {view === 'noShops' && (
        <GenericEmptyState
          icon={emptyBox}
          title={i18n.t('genericEmptyState.offerwall.title')}
          description={i18n.t('genericEmptyState.offerwall.description')}
          labelCTA={i18n.t('genericEmptyState.offerwall.labelCTA')}
          onPress={navigation.goBack}
          style={{ marginHorizontal: margin }}
        />
      )}
      {view === 'shops' && (
        <OfferWallList
          key={`offerwallList-${searchKeyword}`}
          loading={catalogue.loading}
          refetchFromList={catalogue.isRefreshing}
          refetch={() => void catalogue.refresh()}
        />
      )}
    </View>
  );
}
