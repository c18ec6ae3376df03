import { useTheme, type ColorName } from '../../theme';
import { resolveColor } from '../../utils/resolveColor';
import { SvgMarkup } from './SvgMarkup';
import { View, type ViewProps } from './View';

export interface IconProps extends ViewProps {
  /** An SVG document. */
  svg: string;
  size?: number;
  /** A colour of the theme by name, or any colour value. */
  color?: ColorName | (string & {});
}

export function Icon({ svg, size = 24, color = 'neutralForegroundBase', ...rest }: IconProps) {
  const { colors } = useTheme();
  return (
    <View width={size} height={size} {...rest}>
      <SvgMarkup markup={svg} width={size} height={size} color={resolveColor(colors, color)} />
    </View>
  );
}
