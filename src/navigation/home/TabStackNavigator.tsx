import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { EmptyScreen, MaintenanceScreen } from '@/shared/components';
import { ScreenBoundary } from '@/shared/failure';
import { useIsTrueFor } from '@/shared/hooks';
import { LoadError, PartialDataNotice } from '@/shared/page';

import { LoadingView } from '../LoadingView';
import { OfflineNoticeInset } from '../offline/OfflineNoticeInset';
import { homeTabs } from './homeTabs';
import { useHomeTabs } from './HomeTabsContext';
import { TAB_BAR_HEIGHT, TivraTabBar } from './TivraTabBar';

// Already the default on phones. In a browser it keeps hidden tabs out of the keyboard focus order.
enableScreens();

const Tab = createBottomTabNavigator();

/** Right after sign-in the tabs load one by one: don't report a missing one before this (ms). */
const MISSING_TABS_DELAY = 1000;

/** The home: one tab per subscription. */
export function TabStackNavigator() {
  const { i18n } = useLocalization();
  const { appFeatures } = useAppFeatures();
  const { bottom } = useSafeAreaInsets();
  const tabs = useHomeTabs();

  if (appFeatures.connectivityState === 'API_PROBLEM') {
    return (
      <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
        <Tab.Screen name="MaintenanceScreen" component={MaintenanceScreen} />
      </Tab.Navigator>
    );
  }

  if (tabs.nbbOfTabs === 0 && tabs.isIncomplete) {
    return (
      <OfflineNoticeInset isHome>
        <UnknownHome />
      </OfflineNoticeInset>
    );
  }

  const hasBar = tabs.nbbOfTabs > 1;
  return (
    <>
      {tabs.isIncomplete && <MissingTabsNotice />}
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => (
          <OfflineNoticeInset isHome barHeight={hasBar ? bottom + TAB_BAR_HEIGHT : 0}>
            <ScreenBoundary>{children}</ScreenBoundary>
          </OfflineNoticeInset>
        )}
        tabBar={(props) => (hasBar ? <TivraTabBar {...props} /> : null)}
      >
        {homeTabs
          .filter(({ subscription }) => tabs[subscription])
          .map(({ name, screen, title }) => (
            <Tab.Screen
              key={name}
              name={name}
              getComponent={screen}
              options={{ title: i18n.t(title) }}
            />
          ))}
        {tabs.nbbOfTabs === 0 && <Tab.Screen name="EmptyScreen" component={EmptyScreen} />}
      </Tab.Navigator>
    </>
  );
}

/** Shown while the subscriptions are unknown, as opposed to a user who has none. */
function UnknownHome() {
  const { error, loading, refetch } = useHomeTabs();
  if (loading) return <LoadingView />;
  return <LoadError error={error} onRetry={() => void refetch()} />;
}

/** Offers a retry when some subscriptions are still unknown, so tabs may be missing. */
function MissingTabsNotice() {
  const isDue = useIsTrueFor(true, MISSING_TABS_DELAY);
  const { i18n } = useLocalization();
  const { loading, refetch } = useHomeTabs();
  if (!isDue) return null;
  return <PartialDataNotice text={i18n.t('missingTabs')} isLoading={loading} onRetry={refetch} />;
}
