export { formatFontFamily, getFontWeight } from './fonts';
export { isTextLarge } from './largerText';
export * from './masks';
export { upperFirst } from './upperFirst';
