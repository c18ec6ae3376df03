import { colors } from './colors';
import {
  borderRadius,
  borderWidth,
  fontSize,
  lineHeight,
  opacity,
  sizing,
  spacing,
} from './scales';
import { text } from './text';
import { badgeVariants } from './variants/badgeVariants';
import { buttonVariants } from './variants/buttonVariants';
import { cardVariants } from './variants/cardVariants';
import { radioVariants } from './variants/radioVariants';
import { selectInputVariants } from './variants/selectInputVariants';
import { snackbarVariants } from './variants/snackbarVariants';
import { tagVariants } from './variants/tagVariants';
import { textInputVariants } from './variants/textInputVariants';

export const tivraTheme = {
  colors,
  spacing,
  fontSize,
  lineHeight,
  opacity,
  sizing,
  borderRadii: borderRadius,
  borderWidth,
  textVariants: text,
  buttonVariants,
  cardVariants,
  tagVariants,
  textInputVariants,
  snackbarVariants,
  badgeVariants,
  radioVariants,
  breakpoints: { phone: 0, tablet: 504 },
  selectInputVariants,
};
