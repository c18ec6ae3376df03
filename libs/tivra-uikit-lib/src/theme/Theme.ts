import { createTheme } from '@shopify/restyle';

import { themeValues } from './themeValues';

/** The app's only theme. */
export const Theme = createTheme(themeValues);
export type Theme = typeof Theme;

export type ColorName = keyof Theme['colors'];
export type SpacingName = keyof Theme['spacing'];
export type RadiusName = keyof Theme['borderRadii'];
export type TextVariant = Exclude<keyof Theme['textVariants'], 'defaults'>;
