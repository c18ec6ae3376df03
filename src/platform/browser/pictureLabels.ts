import { Image } from 'expo-image';

/**
 * A picture without a description is decoration. Phones pass over it; in a browser a screen reader
 * would read its address unless the description is there, and empty.
 */
export function passOverUndescribedPictures(): void {
  Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
}
