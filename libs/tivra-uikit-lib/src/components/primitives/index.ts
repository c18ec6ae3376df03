export { Icon, type IconProps } from './Icon';
export { preventLineBreaks } from './preventLineBreaks';
export { ScreenScrollable, type ScreenScrollableProps } from './ScreenScrollable';
export { SVGSkia, type SVGSkiaProps } from './SVGSkia';
export { Text, type TextProps } from './Text';
export { View, type ViewProps } from './View';
