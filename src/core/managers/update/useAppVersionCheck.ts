import { useEffect } from 'react';

import { system } from '@/platform/system';

import { useRemoteConfigRecord } from '../../remoteConfig';
import { setAppFeatures } from '../../state';
import { isOlderVersion } from './isOlderVersion';

/** Tracks the oldest version that remote configuration still allows. */
export function useAppVersionCheck() {
  const latestVersion = useRemoteConfigRecord('latestAppVersion')?.version;
  useEffect(() => {
    if (!system.appVersion || !latestVersion) return;
    setAppFeatures({ updateAppModal: isOlderVersion(system.appVersion, latestVersion) });
  }, [latestVersion]);
}
