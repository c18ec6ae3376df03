export { useTheme, type ColorName, type Theme as KitTheme } from '@tivra-uikit/theme';
export { colors, fontFamily, fontSize, lineHeight, spacing } from '@tivra-uikit/theme/older';
