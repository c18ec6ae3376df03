import {
  getBrightnessAsync,
  restoreSystemBrightnessAsync,
  setBrightnessAsync,
} from 'expo-brightness';

import type { Brightness } from '@/platform/brightness.types';
import { system } from '@/platform/system';

let brightnessBefore: number | undefined;

export const brightness: Brightness = {
  get: getBrightnessAsync,
  raise: async () => {
    // Android has a brightness per app. The phone's can't always be read, and isn't needed.
    if (system.os === 'android') return setBrightnessAsync(1);
    const current = await getBrightnessAsync();
    if (current === 1) return;
    brightnessBefore = current;
    await setBrightnessAsync(1);
  },
  restore: async () => {
    // Removes the app's own brightness: the phone's applies again.
    if (system.os === 'android') return restoreSystemBrightnessAsync();
    if (brightnessBefore !== undefined) await setBrightnessAsync(brightnessBefore);
    brightnessBefore = undefined;
  },
};
