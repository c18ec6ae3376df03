import {
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { useWallets } from '@/data/wallets';
import { WalletType } from '@/graphql/schema';
import type { RootStackParams } from '@/shared/routes';
import { TabView, View } from '@qirv-uikit';

import { ArchiveFeatureHighlightModal } from './highlight/ArchiveFeatureHighlightModal';
import { PurchasesTabItem } from './list/PurchasesTabItem';
import { PartnershipPurchasesLinkCard } from './PartnershipPurchasesLinkCard';
import { purchasesTabs } from './tabs/purchasesTabs';
import { TabsWithPillsSelector } from './tabs/TabsWithPillsSelector';

/** "My orders": the active, archived and expired cards. */
export function PurchasesScreen() {
  const { i18n } = useLocalization();
  const [index, setIndex] = useState(0);
  const routes = purchasesTabs.map(({ key }) => ({ key, title: i18n.t(`purchases.${key}`) }));
  const { wallets } = useWallets({ fetchPolicy: 'cache-and-network' });
  const hasTicketOffice = wallets?.some(({ wallet }) => wallet.type === WalletType.Partnership);
  useReportFocus();
  useNavigationReset();

  return (
    <View flex={1} backgroundColor="white">
      {hasTicketOffice && <PartnershipPurchasesLinkCard />}
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        swipeEnabled={false}
        renderTabBar={() => (
          <TabsWithPillsSelector
            routes={routes}
            tabIndex={index}
            onTabChange={setIndex}
            style={styles.tabBar}
          />
        )}
        renderScene={({ route }) => <PurchasesTabItem routeKey={route.key} />}
      />
      <ArchiveFeatureHighlightModal />
    </View>
  );
}

/** Reports the focus: there is no badge for new orders while the user sees the list. */
function useReportFocus() {
  const { setPurchaseScreenIsFocused } = useAsyncPurchaseProvider();
  const reportFocus = useEffectEvent(setPurchaseScreenIsFocused);
  const isFocused = useIsFocused();
  useEffect(() => {
    reportFocus(isFocused);
    return () => reportFocus(false);
  }, [isFocused]);
}

/** After a purchase, going back leads home instead of into the purchase flow. */
function useNavigationReset() {
  const navigation = useNavigation<NavigationProp<RootStackParams>>();
  const { params } = useRoute<RouteProp<RootStackParams, 'MyPurchases'>>();
  const shouldReset = params?.resetNav === true;
  useEffect(() => {
    if (!shouldReset) return;
    navigation.reset({
      index: 1,
      routes: [
        { name: 'HomeConnected' },
        { name: 'MyPurchases', params: { refetch: true, resetNav: false } },
      ],
    });
  }, [shouldReset, navigation]);
}

// Above the pages instead of overlaying them.
const styles = StyleSheet.create({ tabBar: { position: 'relative' } });
