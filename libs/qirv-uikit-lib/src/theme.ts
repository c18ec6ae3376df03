export { useTheme, type ColorName, type Theme as KitTheme } from '@tivra-uikit/theme';
/** The theme redefines some of these colour names; these exports keep the older values. */
export { colors, fontFamily, fontSize, lineHeight, spacing } from '@tivra-uikit/theme/older';
