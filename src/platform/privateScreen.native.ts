import { requireNativeModule } from 'expo';

import type { SetPrivateScreen } from '@/platform/privateScreen.types';
import { system } from '@/platform/system';

/** From modules/phone-system, on Android only. */
type PrivateScreen = { set: (isPrivate: boolean) => Promise<void> };

export const setPrivateScreen: SetPrivateScreen = (isPrivate) => {
  if (system.os !== 'android') return;
  requireNativeModule<PrivateScreen>('PrivateScreen')
    .set(isPrivate)
    .catch((error: unknown) => console.warn('FLAG_SECURE could not be changed: ', error));
};
