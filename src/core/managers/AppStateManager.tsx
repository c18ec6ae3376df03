import { useEffect, useEffectEvent } from 'react';

import { foreground } from '@/platform/foreground';
import { networkState } from '@/platform/networkState';
import { push } from '@/platform/push';
import { system } from '@/platform/system';
import { trackingPermission } from '@/platform/trackingPermission';

import { setNetworkAvailable } from '../gateway/reachability';
import { useResetBadgeCountIOS } from '../notifications';
import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { setAppFeatures } from '../state';

const isIOS = system.os === 'ios';

async function requestTrackingPermission() {
  const status = await trackingPermission.getStatus();
  if (status === 'not-determined') await trackingPermission.request();
}

/** Tracks the network and the app's state, and refreshes the session when they change. */
export function AppStateManager() {
  const { resetBadgeCountIOS } = useResetBadgeCountIOS();
  const resetBadge = useEffectEvent(async () => {
    await resetBadgeCountIOS();
    await push.setBadge(0);
  });

  useEffect(
    () =>
      networkState.subscribe((hasNetwork) => {
        setNetworkAvailable(hasNetwork);
        if (hasNetwork) void OpenIdConnectTools.getInstance().refreshAccessTokenIfNeeded();
      }),
    [],
  );

  useEffect(() => {
    const tools = OpenIdConnectTools.getInstance();
    // The badge is only reset for a user who was already signed in at the start.
    const accessTokenAtStart = tools.getAccessToken().catch(() => null);
    let previous = foreground.get();
    if (isIOS && previous === 'active') void requestTrackingPermission();

    return foreground.subscribe((state) => {
      if (previous !== 'active' && state === 'active') {
        console.warn('App has come to the foreground!');
      }
      previous = state;
      setAppFeatures({ appState: state });
      if (!isIOS) return;
      if (state === 'active') {
        void tools.refreshAccessTokenIfNeeded();
        void requestTrackingPermission();
      }
      if (state === 'inactive') {
        void accessTokenAtStart.then((token) => (token ? resetBadge() : undefined));
      }
    });
  }, []);

  return null;
}
