import { Image } from 'expo-image';

/**
 * Images without a description are decorative. Phones skip them, but in browsers a screen reader
 * would read their URL unless the description is an empty string.
 */
export function hideDecorativeImages(): void {
  Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
}
