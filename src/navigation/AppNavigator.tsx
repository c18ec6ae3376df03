import { NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';

import { logScreen } from '@/core/analytics';
import { useRemoteConfigListener } from '@/core/remoteConfig';
import { useAuth } from '@/core/session';
import { navigationRef } from '@/shared/routes';

import { LoadingView } from './LoadingView';
import { RootStackNavigator } from './RootStackNavigator';

const enter = FadeIn.duration(500).reduceMotion(ReduceMotion.System);

export function AppNavigator() {
  const { loading } = useAuth();
  const loggedRoute = useRef<string | undefined>(undefined);
  useRemoteConfigListener();

  async function logFocusedRoute() {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === loggedRoute.current) return;
    loggedRoute.current = name;
    await logScreen(name);
  }

  return (
    <Animated.View entering={enter} style={styles.root}>
      <NavigationContainer
        ref={navigationRef}
        fallback={<LoadingView />}
        documentTitle={{ formatter: () => 'Tivra' }}
        onReady={() => {
          loggedRoute.current = navigationRef.getCurrentRoute()?.name;
        }}
        onStateChange={() => void logFocusedRoute()}
      >
        {loading ? <LoadingView /> : <RootStackNavigator />}
      </NavigationContainer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
