import { fonts } from '@/assets/fonts';

/**
 * Fetches what later screens need at once: fonts, or letters that stand in would show first, and
 * the player of films, which also tells that there is no connection.
 */
export function fetchLaterParts() {
  // Whatever does not come now is asked for again when it is used.
  const ignore = () => undefined;
  for (const name of Object.keys(fonts)) document.fonts.load(`1em "${name}"`).catch(ignore);
  import('lottie-web/build/player/lottie_light').catch(ignore);
}
