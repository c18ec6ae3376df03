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
    const current = await getBrightnessAsync();
    if (current === 1) return;
    brightnessBefore = current;
    await setBrightnessAsync(1);
  },
  restore: async () => {
    // Android lights each app on its own: without a value the phone's setting holds again.
    if (system.os === 'android') return restoreSystemBrightnessAsync();
    if (brightnessBefore !== undefined) await setBrightnessAsync(brightnessBefore);
    brightnessBefore = undefined;
  },
};
