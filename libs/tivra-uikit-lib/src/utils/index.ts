export { formatFontFamily, getFontWeight } from './fonts';
export { useFontScale, useIsTextLarge, useRoomForText, useRowWrap } from './largerText';
export * from './masks';
export { pressedProps } from './pressedProps';
export { upperFirst } from './upperFirst';
