import { useTheme } from '../../theme';
import { greyscale } from '../../utils/greyscale';
import { Icon, type IconProps } from './Icon';

export interface SVGSkiaProps extends IconProps {
  /** Greys out and fades the picture. */
  isDisabled?: boolean;
}

/** An `Icon` with a disabled state. */
export function SVGSkia({ svg, isDisabled, color, ...rest }: SVGSkiaProps) {
  const { opacity } = useTheme();
  if (!isDisabled) return <Icon svg={svg} color={color} {...rest} />;
  return (
    <Icon
      svg={greyscale(svg)}
      color="neutralForegroundBalanced"
      opacity={opacity.medium}
      {...rest}
    />
  );
}
