import { chevronDownIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { ButtonImageAction, type ButtonImageActionProps } from '../button';
import { Icon } from '../icon';

export interface ThumbnailButtonProps extends ButtonImageActionProps {
  /** Whether its panel is open; set by `Thumbnail`. */
  isMore?: boolean;
}

export function ThumbnailButton({ isMore, ...rest }: ThumbnailButtonProps) {
  const { colors } = useTheme();
  return (
    <ButtonImageAction testID={testId('thumbnail-button')} aria-expanded={isMore} {...rest}>
      <Icon svg={chevronDownIcon} size={18} color={colors.white} />
    </ButtonImageAction>
  );
}
