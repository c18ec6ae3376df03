import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import { afterFrame } from '@/platform/afterFrame';

/** The splash screen is hidden after this time, whatever has happened. */
const TIMEOUT = 3000;

/**
 * Keeps the splash screen until `hideSplash`. By default, it is hidden with the first view, even if
 * that is empty.
 */
export function keepSplash(): void {
  void preventAutoHideAsync();
  setTimeout(hide, TIMEOUT);
}

/** Call this when there is something to see: hides the splash screen after the next frame. */
export const hideSplash = (): void => afterFrame(hide);
