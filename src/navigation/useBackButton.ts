import { useEffect } from 'react';

import { backButton } from '@/platform/backButton';
import { navigationRef } from '@/shared/routes';

/** Goes back where a phone would: the browser has a key in place of the button. */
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
}
