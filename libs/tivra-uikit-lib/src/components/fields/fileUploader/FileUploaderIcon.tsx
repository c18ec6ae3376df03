import type { ColorName } from '../../../theme';
import { SVGSkia, type SVGSkiaProps } from '../../primitives/SVGSkia';
import { IconTile } from './IconTile';

export interface FileUploaderIconProps {
  /** An SVG document. */
  icon: string;
  iconColor?: SVGSkiaProps['color'];
  backgroundColor: ColorName;
}

export function FileUploaderIcon({ icon, iconColor, backgroundColor }: FileUploaderIconProps) {
  return (
    <IconTile backgroundColor={backgroundColor}>
      <SVGSkia svg={icon} size={16} color={iconColor} />
    </IconTile>
  );
}
