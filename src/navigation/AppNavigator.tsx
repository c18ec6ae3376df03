import { NavigationContainer } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { logScreen } from '@/core/analytics';
import { useRemoteConfigListener } from '@/core/remoteConfig';
import { useAuth } from '@/core/session';
import { updateNow } from '@/core/state';
import { StaticWelcomeContext } from '@/screens/rootStack/authentication/staticWelcome/StaticWelcomeContext';
import { AsyncPurchaseProvider } from '@/screens/rootStack/purchase/engine/AsyncPurchaseProvider';
import { Deferred } from '@/shared/Deferred';
import { NotificationCheckProvider, NotificationsPushProvider } from '@/shared/notifications';
import { navigationRef } from '@/shared/routes';
import { pressGuard } from '@tivra-uikit';

import { useDeepLinkContext } from './links/DeepLinkContext';
import { SignOutForLink } from './links/SignOutForLink';
import { useDeepLinks } from './links/useDeepLinks';
import { useIncomingLinks } from './links/useIncomingLinks';
import { LoadingView } from './LoadingView';
import { PendingCreationsNotifier } from './pendingCreations/PendingCreationsNotifier';
import { RootStackNavigator } from './RootStackNavigator';
import { useBackButton } from './useBackButton';

const enter = FadeIn.duration(500);

export function AppNavigator() {
  const { loading, isSignout } = useAuth();
  const { isShown: isCovered, dismiss: dismissStaticWelcome } = use(StaticWelcomeContext);
  const isSignedIn = !loading && !isSignout;
  const { isHomeScreenReady } = useDeepLinkContext();
  const loggedRoute = useRef<string | undefined>(undefined);
  const [currentRouteName, setCurrentRouteName] = useState<string>();
  useRemoteConfigListener();
  useBackButton();
  const { signInLink } = useIncomingLinks();
  useDeepLinks(currentRouteName);

  async function trackFocusedRoute() {
    updateNow();
    const name = navigationRef.getCurrentRoute()?.name;
    setCurrentRouteName(name);
    if (!name || name === loggedRoute.current) return;
    loggedRoute.current = name;
    pressGuard.onScreenChange();
    await logScreen(name);
  }

  return (
    <Animated.View entering={isCovered ? undefined : enter} style={styles.root}>
      <NavigationContainer
        ref={navigationRef}
        documentTitle={{ formatter: () => 'Tivra' }}
        onReady={() => {
          loggedRoute.current = navigationRef.getCurrentRoute()?.name;
          setCurrentRouteName(loggedRoute.current);
          // When signed out, AuthenticationScreen dismisses the static welcome screen.
          if (isSignedIn) dismissStaticWelcome();
        }}
        onStateChange={() => void trackFocusedRoute()}
      >
        {loading ? (
          <LoadingView />
        ) : (
          <NotificationsPushProvider>
            <NotificationCheckProvider>
              <AsyncPurchaseProvider isHomeReady={isHomeScreenReady}>
                <RootStackNavigator />
                {isSignedIn && (
                  <Deferred>
                    <PendingCreationsNotifier />
                  </Deferred>
                )}
                {signInLink.isWaiting && (
                  <SignOutForLink
                    currentRouteName={currentRouteName}
                    onRefuse={signInLink.refuse}
                  />
                )}
              </AsyncPurchaseProvider>
            </NotificationCheckProvider>
          </NotificationsPushProvider>
        )}
      </NavigationContainer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
