import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { backButton } from '@/platform/backButton';
import { pressBackButton } from '@/platform/browser/backPress';
import { followScreens } from '@/platform/browser/pageHistory';
import { navigationRef } from '@/shared/routes';

/** Goes back where a phone would: the browser has a key and a button of its own for it. */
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
    const browser = followScreens(getDepth, pressBackButton);
    const stop = navigationRef.addListener('state', browser.match);
    return () => {
      stop();
      browser.end();
    };
  }, []);
}

type State = NavigationState | PartialState<NavigationState>;

/** How many screens the open one lies on. */
function countBeneath(state: State | undefined): number {
  if (state?.type !== 'stack') return 0;
  const { index = 0, routes } = state;
  const inner = routes.slice(0, index + 1).map((route) => countBeneath(route.state));
  return inner.reduce((sum, count) => sum + count, index);
}
