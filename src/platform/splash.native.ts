import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import { afterFrame } from '@/platform/afterFrame';

/** The splash goes after this time at the latest, whatever has happened. */
const LONGEST = 3000;

/** Keeps the splash until `hideSplash`. By itself it would go with the first view, even an empty one. */
export function keepSplash(): void {
  void preventAutoHideAsync();
  setTimeout(hide, LONGEST);
}

/** Call this when there is something to see: the splash goes with the next frame. */
export const hideSplash = (): void => afterFrame(hide);
