import { getFontWeight } from '../../utils/fonts';
import type { ThemeTextStyle } from '../text';
import { fontFamily } from './scales';

const style = (font: { fontFamily: string }, fontSize: number, lineHeight: number) =>
  ({
    ...font,
    fontSize,
    lineHeight,
    letterSpacing: 0,
    textDecorationLine: 'none',
    textTransform: 'none',
    color: 'neutralForegroundBase',
  }) satisfies ThemeTextStyle;

const title = (fontSize: number, lineHeight: number) =>
  style(getFontWeight(fontFamily.bricolage, 'semi-bold'), fontSize, lineHeight);
const regular = getFontWeight(fontFamily.inter, 'regular');
const medium = getFontWeight(fontFamily.inter, 'medium');

/** If there are two body variants of a size, the second has a tighter line height, for labels. */
export const textVariants = {
  headingXXL: title(34, 38),
  headingXL: title(28, 34),
  headingL: title(24, 30),
  headingM: title(20, 24),
  headingS: title(18, 22),
  headingXS: title(16, 20),
  bodyXL: style(regular, 20, 28),
  bodyL: style(regular, 18, 26),
  bodyM1: style(regular, 16, 24),
  bodyM2: style(regular, 16, 20),
  bodyS1: style(regular, 14, 20),
  bodyS2: style(regular, 14, 18),
  captionM1: style(regular, 12, 16),
  captionM2: style(medium, 12, 16),
  captionS: style(medium, 10, 12),
};
