import { alertCardVariants } from './alertCardVariants';
import { buttonVariants } from './buttonVariants';
import { cardBadgeVariants } from './cardBadgeVariants';
import { cardVariants } from './cardVariants';
import { colors } from './colors';
import {
  borderRadii,
  borders,
  breakpoints,
  fontFamily,
  fontSize,
  lineHeight,
  radii,
  spacing,
} from './scales';
import { stateBadgeVariants } from './stateBadgeVariants';
import { textVariants } from './textVariants';

export const oldTivraTheme = {
  fontFamily,
  fontSize,
  lineHeight,
  // These aliases keep the older values, even if the palette redefines the colour's name.
  colors: {
    ...colors,
    mainBackground: colors.white,
    defaultBorderCard: colors.grey300,
    lightBorderCard: colors.grey200,
    darkBorderCard: colors.grey500,
    defaultBackgroundCard: colors.white,
    primaryBackgroundButton: colors.brand,
    pressedButton: colors.red900,
    secondaryBackgroundButton: colors.white,
  },
  spacing,
  borders,
  breakpoints,
  radii,
  borderRadii,
  textVariants,
  cardVariants,
  alertCardVariants,
  buttonVariants,
  cardBadgeVariants,
  stateBadgeVariants,
};
