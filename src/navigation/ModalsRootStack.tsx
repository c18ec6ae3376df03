import type { I18n } from '@/i18n';
import { AccountStackNavigator } from '@/screens/rootStack/account/AccountStackNavigator';
import { AmountErrorModal } from '@/screens/rootStack/modals/AmountErrorModal';
import { HandleMultiShopCardModal } from '@/screens/rootStack/modals/HandleMultiShopCardModal';
import { ErrorScreen } from '@/screens/rootStack/purchase/error/ErrorScreen';
import { PurchaseDetailScreen } from '@/screens/rootStack/myPurchases/detail/PurchaseDetailScreen';
import { PurchasesScreen } from '@/screens/rootStack/myPurchases/PurchasesScreen';
import { PdfViewer } from '@/screens/rootStack/myPurchases/voucher/PdfViewer';
import { PurchaseStackNavigator } from '@/screens/rootStack/purchase/PurchaseStackNavigator';
import { DefaultTivraHeader } from '@/shared/headers';

import { comingSoon } from './comingSoon';
import { RootStack } from './RootStack';

/** The routes that rise from the bottom, above everything else. */
export function ModalsRootStack({ i18n }: { i18n: I18n }) {
  'use no memo';
  return (
    <RootStack.Group screenOptions={{ animation: 'slide_from_bottom', headerTitle: () => null }}>
      <RootStack.Screen
        name="PurchaseDetailModal"
        getComponent={() => PurchaseDetailScreen}
        options={{ headerShown: false }}
      />
      {comingSoon('FoodManageCard')}
      <RootStack.Screen
        name="AccountStack"
        getComponent={() => AccountStackNavigator}
        options={{ headerShown: false }}
      />
      <RootStack.Screen
        name="MyPurchases"
        getComponent={() => PurchasesScreen}
        options={{
          headerTitle: i18n.t('wallet.giftCardsAndTickets.title'),
          header: (props) => <DefaultTivraHeader {...props} />,
        }}
      />
      <RootStack.Screen
        name="ErrorScreen"
        getComponent={() => ErrorScreen}
        options={{ headerShown: false, gestureEnabled: false }}
      />
      <RootStack.Screen
        name="PdfViewerModal"
        getComponent={() => PdfViewer}
        options={{ headerTitle: '', header: (props) => <DefaultTivraHeader {...props} /> }}
      />
      <RootStack.Screen
        name="AmountErrorModal"
        getComponent={() => AmountErrorModal}
        options={{
          header: (props) => (
            <DefaultTivraHeader {...props} title={i18n.t('amountErrorModal.title')} />
          ),
        }}
      />
      <RootStack.Screen
        name="HandleMultiShopCardModal"
        getComponent={() => HandleMultiShopCardModal}
        options={({ route }) => ({
          header: (props) => <DefaultTivraHeader {...props} title={route.params.title} />,
        })}
      />
      {comingSoon('OfferWallGrantModal', i18n.t('offerWallGrantModal.title'))}
      {comingSoon('OfferWallSearch')}
      <RootStack.Screen
        name="PurchaseStack"
        getComponent={() => PurchaseStackNavigator}
        options={{ headerShown: false }}
      />
      {comingSoon('DistributionDetailModal')}
      {comingSoon('OfferDetailModal')}
      {comingSoon('SharedDistributionsStack')}
      {comingSoon('TopUpStack')}
      {comingSoon('OrderNewCardStack')}
      {comingSoon('RightOwnersStack')}
    </RootStack.Group>
  );
}
