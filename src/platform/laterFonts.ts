import { fonts } from '@/assets/fonts';

/** Fetches the fonts of the other screens, before one of them shows in letters that stand in. */
export function fetchFonts() {
  for (const name of Object.keys(fonts)) void document.fonts.load(`1em "${name}"`);
}
