export { formatFontFamily, getFontWeight } from './fonts';
export * from './masks';
export { upperFirst } from './upperFirst';
