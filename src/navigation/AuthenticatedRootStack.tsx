import { getFocusedRouteNameFromRoute } from '@react-navigation/native';

import type { I18n } from '@/i18n';
import { DevCacheScreen } from '@/screens/rootStack/devMenu/DevCacheScreen';
import { DevInfosScreen } from '@/screens/rootStack/devMenu/DevInfosScreen';
import { DevMenuScreen } from '@/screens/rootStack/devMenu/DevMenuScreen';
import { TivraBird } from '@/screens/rootStack/devMenu/tivraBird/TivraBird';
import { EndowmentStackNavigator } from '@/screens/rootStack/offerWall/EndowmentStackNavigator';

import { comingSoon } from './comingSoon';
import { getHomeTitleKey } from './home/getHomeTitleKey';
import { TabStackNavigator } from './home/TabStackNavigator';
import type { Subscriptions } from './home/useInitTabBar';
import { ModalsRootStack } from './ModalsRootStack';
import { RootStack } from './RootStack';
import { TopBarTivraHeader } from './topBar/TopBarTivraHeader';

type AuthenticatedRootStackProps = {
  i18n: I18n;
  setIsHomeFocused: (isFocused: boolean) => void;
  subscriptions: Subscriptions;
};

/** Every route of a signed-in user. Called as a function: the stack reads its own elements only. */
export function AuthenticatedRootStack({
  i18n,
  setIsHomeFocused,
  subscriptions,
}: AuthenticatedRootStackProps) {
  'use no memo';
  const { isBenefitsSubscribed, isDiscountSubscribed, isGestionIsSubscribed } = subscriptions;
  return (
    <>
      <RootStack.Screen
        name="HomeConnected"
        component={TabStackNavigator}
        listeners={{
          focus: () => setIsHomeFocused(true),
          blur: () => setIsHomeFocused(false),
          beforeRemove: () => setIsHomeFocused(false),
        }}
        options={({ route }) => {
          const focusedTab = getFocusedRouteNameFromRoute(route) ?? route.params?.screen;
          const title = getHomeTitleKey(focusedTab, subscriptions);
          return {
            headerTitle: title && i18n.t(title),
            header: (props) => (
              <TopBarTivraHeader
                {...props}
                shouldShowPurchases={
                  isBenefitsSubscribed || isDiscountSubscribed || isGestionIsSubscribed
                }
              />
            ),
          };
        }}
      />
      <RootStack.Screen
        name="EndowmentStack"
        getComponent={() => EndowmentStackNavigator}
        options={{ headerShown: false }}
      />
      <RootStack.Screen name="DevMenu" getComponent={() => DevMenuScreen} />
      <RootStack.Screen name="DevCache" getComponent={() => DevCacheScreen} />
      <RootStack.Screen name="DevInfos" getComponent={() => DevInfosScreen} />
      <RootStack.Screen
        name="TivraBird"
        getComponent={() => TivraBird}
        options={{ headerShown: false }}
      />
      {comingSoon('CardActivation')}
      {comingSoon('GestionStack', i18n.t('mySubventionScreen.headerTitle'))}
      {comingSoon('DeliveryAddressSettingsForm', i18n.t('deliveryAddressSettings.title'))}
      {comingSoon('RibForm', i18n.t('ribFormScreen.title'))}
      {comingSoon('FoodStack', i18n.t('foodStack.title'))}
      {ModalsRootStack({ i18n })}
    </>
  );
}
