import { fonts } from '@/assets/fonts';

/**
 * Preloads what later screens need at once: the fonts, so that no fallback font shows first, and
 * the animation player, which the offline page needs too.
 */
export function prefetchAssets() {
  // What fails now is loaded again when it is used.
  const ignore = () => undefined;
  for (const name of Object.keys(fonts)) document.fonts.load(`1em "${name}"`).catch(ignore);
  import('lottie-web/build/player/lottie_light').catch(ignore);
}
