/**
 * Capitals as strokes on a height of 10, so that wordmarks look the same wherever they are drawn: a
 * picture cannot count on the fonts of the device.
 */
const letters: Record<string, [width: number, path: string]> = {
  A: [8, 'M0 10L4 0L8 10M1.6 6.6H6.4'],
  B: [6.7, 'M0 0V10H4A2.7 2.7 0 0 0 4 4.6H0M3.6 4.6A2.3 2.3 0 0 0 3.6 0H0'],
  C: [8.5, 'M8.5 1.5A5 5 0 1 0 8.5 8.5'],
  D: [8, 'M0 0V10H3A5 5 0 0 0 3 0Z'],
  E: [5.8, 'M5.8 0H0V10H5.8M0 5H5'],
  F: [5.8, 'M5.8 0H0V10M0 5H5'],
  G: [10, 'M8.5 1.5A5 5 0 1 0 10 5H6.4'],
  H: [7, 'M0 0V10M7 0V10M0 5H7'],
  I: [0.1, 'M0 0V10'],
  J: [5, 'M5 0V7.5A2.5 2.5 0 0 1 0 7.5'],
  K: [6.8, 'M0 0V10M6.4 0L0 6M2.6 3.6L6.8 10'],
  L: [5.4, 'M0 0V10H5.4'],
  M: [9, 'M0 10V0L4.5 6L9 0V10'],
  N: [7, 'M0 10V0L7 10V0'],
  O: [10, 'M5 0A5 5 0 1 0 5 10A5 5 0 1 0 5 0Z'],
  P: [6.6, 'M0 10V0H3.8A2.8 2.8 0 0 1 3.8 5.6H0'],
  Q: [10, 'M5 0A5 5 0 1 0 5 10A5 5 0 1 0 5 0ZM6.6 6.6L10 10'],
  R: [6.8, 'M0 10V0H3.8A2.8 2.8 0 0 1 3.8 5.6H0M3.4 5.6L6.8 10'],
  S: [
    6.6,
    'M6.3 1.9C5.6.6 4.5 0 3.2 0C1.4 0 .3 1.1.3 2.5C.3 4 1.6 4.6 3.3 5C5.2 5.4 6.6 6.1 6.6 7.6C6.6 9.1 5.2 10 3.4 10C1.8 10 .6 9.3 0 7.9',
  ],
  T: [7, 'M0 0H7M3.5 0V10'],
  U: [7, 'M0 0V6.5A3.5 3.5 0 0 0 7 6.5V0'],
  V: [8, 'M0 0L4 10L8 0'],
  W: [12, 'M0 0L3 10L6 1.6L9 10L12 0'],
  X: [7, 'M0 0L7 10M7 0L0 10'],
  Y: [7.5, 'M0 0L3.75 5L7.5 0M3.75 5V10'],
  Z: [7, 'M0 0H7L0 10H7'],
  '&': [
    7.8,
    'M7.8 10L2 3.5C.9 2 1.8 0 3.7 0C5.8 0 6.3 2.5 4.5 3.7L2.2 5.2C-.6 7 .4 10 3.2 10C5.6 10 7.2 8.4 7.6 6',
  ],
  '’': [0.8, 'M.8 0L0 2.6'],
  '-': [3.4, 'M0 5H3.4'],
};

const gap = 2.6;

/** Capitals without their accents, as French may write them. */
const toCapitals = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toUpperCase()
    .replace(/'/g, '’');

export const widthOf = (text: string): number =>
  [...toCapitals(text)].reduce((sum, sign) => sum + (letters[sign]?.[0] ?? 0) + gap, -gap);

/** One line of strokes with its upper left corner at the origin. */
export function drawLine(text: string): string {
  let left = 0;
  return [...toCapitals(text)]
    .map((sign) => {
      const [width, path] = letters[sign] ?? [0, ''];
      const drawn = path && `<path transform="translate(${left.toFixed(1)} 0)" d="${path}"/>`;
      left += width + gap;
      return drawn;
    })
    .join('');
}
