import { use, useEffect } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { enableFreeze } from 'react-native-screens';

import { initAnalytics } from '@/core/analytics';
import { GraphQLProvider, initGateway } from '@/core/gateway';
import { LocalizationProvider } from '@/core/localization';
import { AppSecurityManager } from '@/core/managers/AppSecurityManager';
import { AppStateManager } from '@/core/managers/AppStateManager';
import { ClockManager } from '@/core/managers/ClockManager';
import { StaleDataManager } from '@/core/managers/StaleDataManager';
import { VersionCheckManager } from '@/core/managers/VersionCheckManager';
import { storeOpenedNotification } from '@/core/notifications';
import { initRemoteConfig } from '@/core/remoteConfig';
import { AuthProvider } from '@/core/session';
import { AppNavigator } from '@/navigation/AppNavigator';
import { DeepLinkProvider } from '@/navigation/links/DeepLinkProvider';
import { customerEngagement } from '@/platform/customerEngagement';
import { lockPortrait } from '@/platform/orientation';
import { StaticWelcomeContext } from '@/screens/rootStack/authentication/staticWelcome/StaticWelcomeContext';
import { Deferred } from '@/shared/Deferred';
import { AppBoundary } from '@/shared/failure';
import { KeyboardAvoidingLayer } from '@/shared/keyboard/KeyboardAvoidingLayer';
import { ControlLabels } from '@/shared/labels/ControlLabels';
import { Snackbars } from '@/shared/Snackbars';
import { pressGuard, SheetHost } from '@tivra-uikit';

LogBox.ignoreAllLogs();
enableFreeze(true);
storeOpenedNotification();

/** Resolves when the gateway's client is ready. Before that, the app could only show a spinner. */
export const ready = initGateway();

const warn = (error: unknown) => console.warn('A service could not start: ', error);

async function startServices() {
  await initAnalytics().catch(warn);
  await initRemoteConfig().catch(warn);
}

/** The providers of the whole app, in the order in which they depend on each other. */
export function App() {
  const { dismiss: hideStaticWelcome } = use(StaticWelcomeContext);
  useEffect(() => {
    lockPortrait().catch(warn);
    customerEngagement.requestPushPermission();
    void startServices();
  }, []);

  return (
    <LocalizationProvider>
      <ControlLabels>
        <AppBoundary onFailure={hideStaticWelcome}>
          <GraphQLProvider>
            <DeepLinkProvider>
              <AuthProvider>
                <GestureHandlerRootView {...pressGuard.listeners} style={styles.root}>
                  <Deferred>
                    <AppSecurityManager />
                    <AppStateManager />
                    <ClockManager />
                    <StaleDataManager />
                    <VersionCheckManager />
                  </Deferred>
                  <Snackbars>
                    <SheetHost>
                      <KeyboardAvoidingLayer>
                        <AppNavigator />
                      </KeyboardAvoidingLayer>
                    </SheetHost>
                  </Snackbars>
                </GestureHandlerRootView>
              </AuthProvider>
            </DeepLinkProvider>
          </GraphQLProvider>
        </AppBoundary>
      </ControlLabels>
    </LocalizationProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
