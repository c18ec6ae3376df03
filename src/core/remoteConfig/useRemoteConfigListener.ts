import { useEffect } from 'react';

import { remoteConfigService } from '@/platform/remoteConfigService';

/** Takes over each change of the remote configuration while its host is there. */
export function useRemoteConfigListener() {
  useEffect(
    () =>
      remoteConfigService.subscribe((error) => {
        if (error === undefined) {
          void remoteConfigService.activate();
          return;
        }
        const details = JSON.stringify(error);
        console.warn(`remote-config listener subscription error: ${details}`);
      }),
    [],
  );
}
