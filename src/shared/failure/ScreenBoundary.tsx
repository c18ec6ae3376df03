import { useApolloClient } from '@apollo/client/react';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, type ReactNode } from 'react';

import { useAppFeatures } from '@/core/state';
import { manageScreenFocus } from '@/platform/screenFocus';
import { View } from '@tivra-uikit';

import { DefaultTivraHeader } from '../headers';
import { LoadError } from '../page/LoadError';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * Wraps every screen. If one fails to render, the others and the way back still work. Also restores
 * the keyboard focus when the screen is no longer covered.
 */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  useEffect(() => manageScreenFocus(navigation), [navigation]);
  return (
    <ErrorBoundary renderFailure={(onRetry) => <ScreenFailure onRetry={onRetry} />}>
      {children}
    </ErrorBoundary>
  );
}

/** Navigators call `screenLayout` as a plain function, so the hooks need their own component. */
export const withScreenBoundary = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { isOffline } = useAppFeatures().appFeatures;
  const hasHeader = (useContext(HeaderHeightContext) ?? 0) > 0;

  function clearCacheAndRetry() {
    // Cached data may be the cause, so refetch everything. Offline, the cache is all we have.
    if (!isOffline) void client.cache.reset();
    onRetry();
  }

  return (
    <View flex={1} backgroundColor="neutralBackgroundBase">
      {!hasHeader && navigation.canGoBack() && <DefaultTivraHeader />}
      <LoadError error={null} onRetry={clearCacheAndRetry} />
    </View>
  );
}
