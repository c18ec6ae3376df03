export { convertPercentToPx } from './convertPercentToPx';
export { convertToText, getTextStyleFromTokens, type ThemeTextStyle } from './convertToText';
export { text } from './text';
