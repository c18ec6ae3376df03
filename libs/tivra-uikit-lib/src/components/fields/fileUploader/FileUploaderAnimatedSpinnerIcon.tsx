import type { ColorName } from '../../../theme';
import { Spinner } from '../../motion/Spinner';
import { IconTile } from './IconTile';

export interface FileUploaderAnimatedSpinnerIconProps {
  spinnerColor?: ColorName;
  backgroundColor?: ColorName;
}

export function FileUploaderAnimatedSpinnerIcon({
  spinnerColor = 'neutralForegroundPowerful',
  backgroundColor = 'neutralBackgroundWeak',
}: FileUploaderAnimatedSpinnerIconProps) {
  return (
    <IconTile backgroundColor={backgroundColor}>
      <Spinner size={16} color={spinnerColor} trackColor="neutralBackgroundSoft" />
    </IconTile>
  );
}
