import { useEffect } from 'react';

import { useAppFeatures } from '@/core/state';
import { setPrivateScreen } from '@/platform/privateScreen';

/**
 * For screens that show a PIN. Returns false while it must be hidden: when the phone is locked, and
 * in the app switcher.
 */
export function usePrivateScreen(): boolean {
  const { appState } = useAppFeatures().appFeatures;
  useEffect(() => {
    setPrivateScreen(true);
    return () => setPrivateScreen(false);
  }, []);
  return appState !== 'inactive' && appState !== 'background';
}
