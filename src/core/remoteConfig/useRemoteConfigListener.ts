import { useEffect } from 'react';

import { remoteConfigService } from '@/platform/remoteConfigService';

import { activateRemoteConfig } from './remoteConfig';

const warn = (error: unknown) => console.warn('[RemoteConfig] Config activation failed! ', error);

/** Activates each change of the remote configuration while mounted. */
export function useRemoteConfigListener() {
  useEffect(
    () =>
      remoteConfigService.subscribe((error) => {
        if (error === undefined) {
          activateRemoteConfig().catch(warn);
          return;
        }
        const details = JSON.stringify(error);
        console.warn(`remote-config listener subscription error: ${details}`);
      }),
    [],
  );
}
