import { useApolloClient } from '@apollo/client/react';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, type ReactNode } from 'react';

import { useAppFeatures } from '@/core/records';
import { followFocus } from '@/platform/screenFocus';
import { View } from '@tivra-uikit';

import { DefaultTivraHeader } from '../headers';
import { LoadFailure } from '../page/LoadFailure';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * Around every screen: whatever one of them cannot draw, the others and the way back remain, and the
 * keyboard's place on it is kept while others cover it.
 */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  useEffect(() => followFocus(navigation), [navigation]);
  return (
    <ErrorBoundary renderFailure={(tryAgain) => <ScreenFailure tryAgain={tryAgain} />}>
      {children}
    </ErrorBoundary>
  );
}

/** For `screenLayout`, which navigators call like any function. */
export const inScreenBoundary = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

function ScreenFailure({ tryAgain }: { tryAgain: () => void }) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { isOffline } = useAppFeatures().appFeatures;
  const hasHeader = (useContext(HeaderHeightContext) ?? 0) > 0;

  function retry() {
    // A stored answer may be to blame: everything shown is asked for anew. Offline it is all there is.
    if (!isOffline) void client.cache.reset();
    tryAgain();
  }

  return (
    <View flex={1} backgroundColor="neutralBackgroundBase">
      {!hasHeader && navigation.canGoBack() && <DefaultTivraHeader />}
      <LoadFailure error={null} onRetry={retry} />
    </View>
  );
}
