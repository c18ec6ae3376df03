export * from './theme';
export * from './components/fields';
export { formatFontFamily, getFontWeight } from './utils/fonts';
export { upperFirst } from './utils/upperFirst';
