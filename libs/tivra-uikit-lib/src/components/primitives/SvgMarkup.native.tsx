import { SvgXml } from 'react-native-svg';

import type { SvgMarkupProps } from './SvgMarkup.types';

export function SvgMarkup({ markup, width, height, color }: SvgMarkupProps) {
  return <SvgXml xml={markup} width={width} height={height} color={color} />;
}
