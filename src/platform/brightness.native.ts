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
    // Android lights each app on its own, and cannot always tell the light of the phone.
    if (system.os === 'android') return setBrightnessAsync(1);
    const current = await getBrightnessAsync();
    if (current === 1) return;
    brightnessBefore = current;
    await setBrightnessAsync(1);
  },
  restore: async () => {
    // Without a value of the app's own the phone's holds again.
    if (system.os === 'android') return restoreSystemBrightnessAsync();
    if (brightnessBefore !== undefined) await setBrightnessAsync(brightnessBefore);
    brightnessBefore = undefined;
  },
};
