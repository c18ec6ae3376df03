import type { ColorName, Theme } from '../theme';

const isColorName = (colors: Theme['colors'], name: string): name is ColorName =>
  Object.hasOwn(colors, name);

/** The value of a theme colour; any other text is a colour already. */
export function resolveColor(colors: Theme['colors'], color: string): string {
  return isColorName(colors, color) ? colors[color] : color;
}
