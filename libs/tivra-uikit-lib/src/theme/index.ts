export {
  Theme,
  type ColorName,
  type RadiusName,
  type SpacingName,
  type TextVariant,
} from './Theme';
export { ThemeContext } from './ThemeContext';
export { ThemeProvider } from './ThemeProvider';
export { tivraTheme } from './tivraTheme';
export { useTheme } from './useTheme';
