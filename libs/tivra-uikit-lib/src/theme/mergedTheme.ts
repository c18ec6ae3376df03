import { oldTivraTheme } from './older/oldTivraTheme';
import { tivraTheme } from './tivraTheme';

/** The older kit's theme, overridden by the newer one. */
export const mergedTheme = {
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
};
