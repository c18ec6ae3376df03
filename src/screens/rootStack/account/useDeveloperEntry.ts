import { useState } from 'react';

import { brightness } from '@/platform/brightness';
import { tapLightly } from '@/platform/haptics';

import {
  developerEntries,
  FULL_BRIGHTNESS,
  LONG_PRESS,
  nextDeveloperStep,
  UNLOCKED,
  type DeveloperEntry,
} from './developerSteps';

/** The hidden gesture that unlocks the developer menu. */
export function useDeveloperEntry() {
  const [step, setStep] = useState(0);

  async function advance(entry: DeveloperEntry) {
    tapLightly();
    const next = nextDeveloperStep(step, entry);
    setStep(next);
    if (next !== developerEntries.length) return;
    const current = await brightness.get().catch(() => undefined);
    if (current === FULL_BRIGHTNESS) setStep(UNLOCKED);
  }

  return {
    isDeveloper: step === UNLOCKED,
    getLongPressProps: (entry: DeveloperEntry) => ({
      delayLongPress: LONG_PRESS,
      onLongPress: () => void advance(entry),
    }),
  };
}
