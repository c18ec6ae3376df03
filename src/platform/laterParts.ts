import { fonts } from '@/assets/fonts';

/**
 * Fetches what later screens need at once: fonts, or letters that stand in would show first, and
 * the player of films, which also tells that there is no connection.
 */
export function fetchLaterParts() {
  for (const name of Object.keys(fonts)) void document.fonts.load(`1em "${name}"`);
  // Whoever plays a film asks for it again.
  import('lottie-web/build/player/lottie_light').catch(() => undefined);
}
