import type { I18n } from '@/i18n';
import { AccountStackNavigator } from '@/screens/rootStack/account/AccountStackNavigator';
import { AccountScreen } from '@/screens/rootStack/account/AccountScreen';
import { DefaultTivraHeader } from '@/shared/headers';

import { comingSoon } from './comingSoon';
import { RootStack } from './RootStack';

/** The routes that rise from the bottom, above everything else. */
export function ModalsRootStack({ i18n }: { i18n: I18n }) {
  'use no memo';
  return (
    <RootStack.Group screenOptions={{ animation: 'slide_from_bottom', headerTitle: () => null }}>
      {comingSoon('PurchaseDetailModal')}
      {comingSoon('FoodManageCard')}
      <RootStack.Screen
        name="AccountStack"
        getComponent={() => AccountScreen}
        options={{
          headerTitle: i18n.t('account.title'),
          header: (props) => <DefaultTivraHeader {...props} />,
        }}
      />
      {comingSoon('MyPurchases', i18n.t('wallet.giftCardsAndTickets.title'))}
      {comingSoon('ErrorScreen')}
      {comingSoon('PdfViewerModal')}
      {comingSoon('AmountErrorModal', i18n.t('amountErrorModal.title'))}
      {comingSoon('HandleMultiShopCardModal')}
      {comingSoon('OfferWallGrantModal', i18n.t('offerWallGrantModal.title'))}
      {comingSoon('OfferWallSearch')}
      {comingSoon('PurchaseStack')}
      {comingSoon('DistributionDetailModal')}
      {comingSoon('OfferDetailModal')}
      {comingSoon('SharedDistributionsStack')}
      {comingSoon('TopUpStack')}
      {comingSoon('OrderNewCardStack')}
      {comingSoon('RightOwnersStack')}
    </RootStack.Group>
  );
}
