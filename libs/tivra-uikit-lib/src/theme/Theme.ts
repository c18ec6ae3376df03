import { createTheme } from '@shopify/restyle';

import { oldTivraTheme } from './older/oldTivraTheme';
import { tivraTheme } from './tivraTheme';

/** The app's one theme: the older kit's tables with the newer ones laid over them. */
export const Theme = createTheme({
  ...oldTivraTheme,
  ...tivraTheme,
  colors: { ...oldTivraTheme.colors, ...tivraTheme.colors },
  spacing: { ...oldTivraTheme.spacing, ...tivraTheme.spacing, '0': 0 },
  fontSize: { ...oldTivraTheme.fontSize, ...tivraTheme.fontSize },
  lineHeight: { ...oldTivraTheme.lineHeight, ...tivraTheme.lineHeight },
  borderRadii: { ...oldTivraTheme.borderRadii, ...tivraTheme.borderRadii },
  textVariants: { ...oldTivraTheme.textVariants, ...tivraTheme.textVariants },
  buttonVariants: { ...oldTivraTheme.buttonVariants, ...tivraTheme.buttonVariants },
  cardVariants: { ...oldTivraTheme.cardVariants, ...tivraTheme.cardVariants },
  zIndices: undefined,
});
export type Theme = typeof Theme;

export type ColorName = keyof Theme['colors'];
export type SpacingName = keyof Theme['spacing'];
export type RadiusName = keyof Theme['borderRadii'];
export type TextVariant = Exclude<keyof Theme['textVariants'], 'defaults'>;
