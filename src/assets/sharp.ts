import type { ImageSourcePropType } from 'react-native';

/**
 * The picture in the density of the screen. Phones choose it themselves; for a browser the bundler
 * names the plainest file only, though the others lie beside it.
 */
export function sharp(source: ImageSourcePropType): ImageSourcePropType {
  if (typeof source === 'number' || !('uri' in source) || devicePixelRatio <= 1) return source;
  const density = Math.min(3, Math.ceil(devicePixelRatio));
  return { ...source, uri: source.uri?.replace(/\.\w+$/, `@${density}x$&`) };
}
