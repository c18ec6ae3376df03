import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import {
  EmptyScreen,
  GenericErrorComponent,
  MaintenanceScreen,
  OfflineScreen,
} from '@/shared/components';
import { ScreenBoundary } from '@/shared/failure';

import { LoadingView } from '../LoadingView';
import { AboveNotice } from '../offline/AboveNotice';
import { homeTabs } from './homeTabs';
import { TAB_BAR_HEIGHT, TivraTabBar } from './TivraTabBar';
import { useInitTabBar } from './useInitTabBar';

// Phones do so anyway. In a browser the keyboard would walk through the tabs that nobody sees.
enableScreens();

const Tab = createBottomTabNavigator();

/** The home: one tab for each thing that the user has subscribed to. */
export function TabStackNavigator() {
  const { i18n } = useLocalization();
  const { appFeatures } = useAppFeatures();
  const { bottom } = useSafeAreaInsets();
  const tabs = useInitTabBar('cache-first');

  if (appFeatures.connectivityState === 'API_PROBLEM') {
    return (
      <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
        <Tab.Screen name="MaintenanceScreen" component={MaintenanceScreen} />
      </Tab.Navigator>
    );
  }

  if (tabs.nbbOfTabs === 0 && (tabs.error || tabs.loading)) {
    return (
      <AboveNotice isHome>
        <UnknownHome tabs={tabs} />
      </AboveNotice>
    );
  }

  const hasBar = tabs.nbbOfTabs > 1;
  return (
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
  );
}

/** Nobody knows yet what the user has: that is no empty home. */
function UnknownHome({ tabs }: { tabs: ReturnType<typeof useInitTabBar> }) {
  const { i18n } = useLocalization();
  const { appFeatures } = useAppFeatures();
  if (tabs.loading) return <LoadingView />;
  if (appFeatures.connectivityState === 'NETWORK_ERROR') {
    return <OfflineScreen networkStatus={tabs.networkStatus} refetch={tabs.refetch} />;
  }
  return (
    <GenericErrorComponent
      buttonLabel={i18n.t('genericErrorScreen.refetchButtonLabel')}
      onPress={() => void tabs.refetch()}
    />
  );
}
