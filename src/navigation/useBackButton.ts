import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { backButton } from '@/platform/backButton';
import { pressBackButton } from '@/platform/browser/backPress';
import { syncBrowserHistory } from '@/platform/browser/pageHistory';
import { navigationRef } from '@/shared/routes';

/** Maps the browser's back button and the Escape key to going back, as on a phone. */
export function useBackButton() {
  useEffect(
    () =>
      backButton.subscribe(() => {
        if (!navigationRef.canGoBack()) return false;
        navigationRef.goBack();
        return true;
      }),
    [],
  );

  useEffect(() => {
    const getDepth = () =>
      navigationRef.isReady() ? countBeneath(navigationRef.getRootState()) : 0;
    const browserHistory = syncBrowserHistory(getDepth, pressBackButton);
    const unsubscribe = navigationRef.addListener('state', browserHistory.sync);
    return () => {
      unsubscribe();
      browserHistory.stop();
    };
  }, []);
}

type State = NavigationState | PartialState<NavigationState>;

/** Number of screens beneath the current one, nested stacks included. */
function countBeneath(state: State | undefined): number {
  if (state?.type !== 'stack') return 0;
  const { index = 0, routes } = state;
  const inner = routes.slice(0, index + 1).map((route) => countBeneath(route.state));
  return inner.reduce((sum, count) => sum + count, index);
}
