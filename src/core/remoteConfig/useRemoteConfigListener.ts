import { useEffect } from 'react';

import { remoteConfigService } from '@/platform/remoteConfigService';

import { activateRemoteConfig } from './remoteConfig';

/** Takes over each change of the remote configuration while its host is there. */
export function useRemoteConfigListener() {
  useEffect(
    () =>
      remoteConfigService.subscribe((error) => {
        if (error === undefined) {
          void activateRemoteConfig();
          return;
        }
        const details = JSON.stringify(error);
        console.warn(`remote-config listener subscription error: ${details}`);
      }),
    [],
  );
}
