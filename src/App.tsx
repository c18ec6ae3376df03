import { use, useEffect } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { enableFreeze } from 'react-native-screens';

import { initAnalytics } from '@/core/analytics';
import { GraphQLProvider, openGateway } from '@/core/gateway';
import { LocalizationProvider } from '@/core/localization';
import { AnswersManager } from '@/core/managers/AnswersManager';
import { AppSecurityManager } from '@/core/managers/AppSecurityManager';
import { AppStateManager } from '@/core/managers/AppStateManager';
import { NowManager } from '@/core/managers/NowManager';
import { VersionCheckManager } from '@/core/managers/VersionCheckManager';
import { keepOpenedNotification } from '@/core/notifications';
import { initRemoteConfig } from '@/core/remoteConfig';
import { AuthProvider } from '@/core/session';
import { AppNavigator } from '@/navigation/AppNavigator';
import { DeepLinkProvider } from '@/navigation/links/DeepLinkProvider';
import { customerEngagement } from '@/platform/customerEngagement';
import { lockPortrait } from '@/platform/orientation';
import { FirstLookContext } from '@/screens/rootStack/authentication/firstLook/FirstLookContext';
import { AppBoundary } from '@/shared/failure';
import { KeyboardAvoidingLayer } from '@/shared/keyboard/KeyboardAvoidingLayer';
import { ControlLabels } from '@/shared/labels/ControlLabels';
import { Later } from '@/shared/Later';
import { Messages } from '@/shared/Messages';
import { pressGuard, SheetHost } from '@tivra-uikit';

LogBox.ignoreAllLogs();
enableFreeze(true);
keepOpenedNotification();

/** Resolves when the gateway's client is ready. Before that, the app could only show a spinner. */
export const ready = openGateway();

const warn = (error: unknown) => console.warn('A service could not start: ', error);

async function startServices() {
  await initAnalytics().catch(warn);
  await initRemoteConfig().catch(warn);
}

/** The providers of the whole app, in the order in which they depend on each other. */
export function App() {
  const { end: endFirstLook } = use(FirstLookContext);
  useEffect(() => {
    lockPortrait().catch(warn);
    customerEngagement.requestPushPermission();
    void startServices();
  }, []);

  return (
    <LocalizationProvider>
      <ControlLabels>
        <AppBoundary onFailure={endFirstLook}>
          <GraphQLProvider>
            <DeepLinkProvider>
              <AuthProvider>
                <GestureHandlerRootView {...pressGuard.listeners} style={styles.root}>
                  <Later>
                    <AppSecurityManager />
                    <AppStateManager />
                    <NowManager />
                    <AnswersManager />
                    <VersionCheckManager />
                  </Later>
                  <Messages>
                    <SheetHost>
                      <KeyboardAvoidingLayer>
                        <AppNavigator />
                      </KeyboardAvoidingLayer>
                    </SheetHost>
                  </Messages>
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
