import { getFocusedRouteNameFromRoute } from '@react-navigation/native';

import type { I18n } from '@/i18n';
import { withHeaderBoundary } from '@/shared/failure';
import { renderRoutes } from '@/shared/routes';

import { signedInRoutes } from './features';
import { getHomeTitleKey } from './home/homeTabs';
import { TabStackNavigator } from './home/TabStackNavigator';
import type { Subscriptions } from './home/useInitTabBar';
import { RootStack } from './RootStack';
import { TopBarTivraHeader } from './topBar/TopBarTivraHeader';

type AuthenticatedRootStackProps = {
  i18n: I18n;
  setIsHomeFocused: (isFocused: boolean) => void;
  subscriptions: Subscriptions;
};

/**
 * Every route of a signed-in user. Call it as a function, don't render it: a navigator accepts only
 * Screens, Groups and fragments as direct children.
 */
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
            header: withHeaderBoundary((props) => (
              <TopBarTivraHeader
                {...props}
                shouldShowPurchases={
                  isBenefitsSubscribed || isDiscountSubscribed || isGestionIsSubscribed
                }
              />
            )),
          };
        }}
      />
      {renderRoutes(RootStack, signedInRoutes, i18n)}
    </>
  );
}
