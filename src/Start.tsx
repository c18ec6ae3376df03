import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { isSessionStored } from '@/core/session/isSessionStored';
import { afterFrame } from '@/platform/afterFrame';
import { preloadCache } from '@/platform/cacheStore';
import { hideSplash, keepSplash } from '@/platform/splash';
import { AppLoadError } from '@/screens/rootStack/authentication/staticWelcome/AppLoadError';
import { StaticWelcome } from '@/screens/rootStack/authentication/staticWelcome/StaticWelcome';
import { StaticWelcomeContext } from '@/screens/rootStack/authentication/staticWelcome/StaticWelcomeContext';
import { useStaticWelcome } from '@/screens/rootStack/authentication/staticWelcome/useStaticWelcome';
import { ThemeProvider } from '@tivra-uikit/theme/ThemeProvider';

// In browsers, the insets are not known before the first measurement.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const hasStaticWelcome = isSessionStored() === false;

// Fetched while React starts. The module itself runs when it is first used.
let pages = import('./pages');
if (!hasStaticWelcome) {
  keepSplash();
  preloadCache();
}

/** Survives a remount, such as after a font size change on Android: the app then shows at once. */
let loadedApp: ComponentType | undefined;

async function loadApp(): Promise<ComponentType> {
  const { App, ready } = await pages;
  await ready;
  loadedApp = App;
  return App;
}

/** Shows the static welcome screen at once, while the app itself is starting. */
export function Start() {
  const [App, setApp] = useState(() => loadedApp);
  const [hasFailed, setHasFailed] = useState(false);
  const { isShown, dismiss, ...welcome } = useStaticWelcome(() => hasStaticWelcome && !loadedApp);

  const start = () =>
    void loadApp().then(
      (app) => setApp(() => app),
      () => {
        setHasFailed(true);
        hideSplash();
      },
    );
  const startOnMount = useEffectEvent(start);
  useEffect(() => {
    if (hasStaticWelcome) afterFrame(startOnMount);
    else startOnMount();
  }, []);

  const showApp = (signIn?: () => unknown) => {
    hideSplash();
    dismiss(signIn);
  };

  const retry = () => {
    setHasFailed(false);
    pages = import('./pages');
    start();
  };

  return (
    <ThemeProvider>
      <SafeAreaProvider initialMetrics={metrics}>
        <StatusBar style="dark" animated />
        <StaticWelcomeContext value={{ isShown, dismiss: showApp }}>
          {App && <App />}
        </StaticWelcomeContext>
        {isShown && <StaticWelcome {...welcome} />}
        {hasFailed && <AppLoadError onRetry={retry} />}
      </SafeAreaProvider>
    </ThemeProvider>
  );
}
