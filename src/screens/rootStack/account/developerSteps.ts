/** Account entries to long-press, in this order, to unlock the developer menu. */
export const developerEntries = ['help', 'about', 'profile'] as const;
export type DeveloperEntry = (typeof developerEntries)[number];

export const LONG_PRESS = 5000;
/** The last step only counts at full screen brightness. */
export const FULL_BRIGHTNESS = 1;
export const UNLOCKED = 4;

/** The step after a long press. The first entry restarts the sequence; a wrong one resets it. */
export function nextDeveloperStep(step: number, entry: DeveloperEntry): number {
  const index = developerEntries.indexOf(entry);
  return index === 0 || step === index ? index + 1 : 0;
}
