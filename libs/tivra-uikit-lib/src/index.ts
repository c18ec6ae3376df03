export * from './theme';
export * from './components/button';
export * from './components/fields';
export * from './components/primitives';
export { testIdPrefix } from './testIdPrefix';
export { formatFontFamily, getFontWeight } from './utils/fonts';
export { upperFirst } from './utils/upperFirst';
