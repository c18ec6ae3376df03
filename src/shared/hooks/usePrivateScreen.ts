import { useEffect } from 'react';

import { useAppFeatures } from '@/core/records';
import { setPrivateScreen } from '@/platform/privateScreen';

/**
 * For what shows a PIN. Tells whether it may be read: not while the phone is locked, nor in the list
 * of open apps.
 */
export function usePrivateScreen(): boolean {
  const { appState } = useAppFeatures().appFeatures;
  useEffect(() => {
    setPrivateScreen(true);
    return () => setPrivateScreen(false);
  }, []);
  return appState !== 'inactive' && appState !== 'background';
}
