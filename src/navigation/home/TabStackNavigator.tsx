import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import { EmptyScreen, MaintenanceScreen } from '@/shared/components';
import { ScreenBoundary } from '@/shared/failure';
import { useHasLasted } from '@/shared/hooks';
import { LoadFailure, UnreadNotice } from '@/shared/page';

import { LoadingView } from '../LoadingView';
import { AboveNotice } from '../offline/AboveNotice';
import { homeTabs } from './homeTabs';
import { useHomeTabs } from './HomeTabsContext';
import { TAB_BAR_HEIGHT, TivraTabBar } from './TivraTabBar';

// Already the default on phones. In a browser it keeps hidden tabs out of the keyboard focus order.
enableScreens();

const Tab = createBottomTabNavigator();

/** Right after sign-in the tabs load one by one: don't report a missing one before this (ms). */
const PATIENCE = 1000;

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
      <AboveNotice isHome>
        <UnknownHome />
      </AboveNotice>
    );
  }

  const hasBar = tabs.nbbOfTabs > 1;
  return (
    <>
      {tabs.isIncomplete && <MissingTabs />}
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => (
          <AboveNotice isHome barHeight={hasBar ? bottom + TAB_BAR_HEIGHT : 0}>
            <ScreenBoundary>{children}</ScreenBoundary>
          </AboveNotice>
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
  const { error, loading, askAgain } = useHomeTabs();
  if (loading) return <LoadingView />;
  return <LoadFailure error={error} onRetry={() => void askAgain()} />;
}

/** Offers a retry when some subscriptions are still unknown, so tabs may be missing. */
function MissingTabs() {
  const isLate = useHasLasted(true, PATIENCE);
  const { i18n } = useLocalization();
  const { loading, askAgain } = useHomeTabs();
  if (!isLate) return null;
  return <UnreadNotice text={i18n.t('missingTabs')} isLoading={loading} onRetry={askAgain} />;
}
