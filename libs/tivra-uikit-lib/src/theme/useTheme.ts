import { useTheme as useStyleTheme } from '@shopify/restyle';

import type { Theme } from './Theme';

/** The theme's tables as plain values: `useTheme().colors.purple200`. */
export const useTheme = () => useStyleTheme<Theme>();
