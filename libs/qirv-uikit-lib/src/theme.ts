export { useTheme, type ColorName, type Theme as KitTheme } from '@tivra-uikit/theme';
/** The theme gives some of these colours' names to the palette; here they keep their older values. */
export { colors, fontFamily, fontSize, lineHeight, spacing } from '@tivra-uikit/theme/older';
