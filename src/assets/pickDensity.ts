import type { ImageURISource } from 'react-native';

/**
 * Picks the @2x or @3x file for the screen's density. React Native does so on phones; for browsers
 * Metro gives only the @1x URL.
 */
export function pickDensity(source: number | ImageURISource) {
  if (typeof source === 'number' || devicePixelRatio <= 1) return source;
  const density = Math.min(3, Math.ceil(devicePixelRatio));
  return { ...source, uri: source.uri?.replace(/\.\w+$/, `@${density}x$&`) };
}
