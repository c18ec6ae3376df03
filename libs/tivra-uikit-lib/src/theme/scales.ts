import { formatFontFamily } from '../utils/fonts';
import {
  convertPercentToNumber,
  convertRemToPx,
  formatDesignTokenToThemeToken,
  REM,
  resolve,
} from './converters';
import { comp, core, type Leaf, sem } from './tokens';

const remReference = ({ value }: Leaf) => convertRemToPx(resolve(value), REM);
const rem = ({ value }: Leaf) => convertRemToPx(value, REM);
const pixelReference = ({ value }: Leaf) => Number(resolve(value).replace('px', ''));

export const spacing = formatDesignTokenToThemeToken(sem.spacing, remReference);
export const sizing = formatDesignTokenToThemeToken(sem.sizing, remReference);
export const fontSize = formatDesignTokenToThemeToken(core['font-size'], rem);
export const lineHeight = formatDesignTokenToThemeToken(core['line-height'], rem);
export const opacity = formatDesignTokenToThemeToken(sem.opacity, ({ value }: Leaf) =>
  convertPercentToNumber(resolve(value)),
);
export const borderWidth = formatDesignTokenToThemeToken(sem['border-width'], pixelReference);
export const borderRadius = {
  ...formatDesignTokenToThemeToken(sem['border-radius'], pixelReference),
  ...formatDesignTokenToThemeToken(comp.radius, pixelReference),
};

/** Prefixes of the font files' names, followed by the weight. */
export const fontFamily = formatDesignTokenToThemeToken(core['font-family'], ({ value }: Leaf) =>
  formatFontFamily(value),
);
