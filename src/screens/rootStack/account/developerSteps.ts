/** The account's entries that take part in opening the developer menu, in their order. */
export const developerEntries = ['help', 'about', 'profile'] as const;
export type DeveloperEntry = (typeof developerEntries)[number];

export const LONG_PRESS = 5000;
/** The screen must be at its brightest for the last step. */
export const FULL_BRIGHTNESS = 1;
export const UNLOCKED = 4;

/** The step after a long press: the first entry starts over, any other must come in its turn. */
export function nextDeveloperStep(step: number, entry: DeveloperEntry): number {
  const index = developerEntries.indexOf(entry);
  return index === 0 || step === index ? index + 1 : 0;
}
