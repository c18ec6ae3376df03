import { testIdPrefix } from '../../testIdPrefix';
import type { ColorName, RadiusName } from '../../theme';
import { SVGSkia, View } from '../primitives';

const testId = `${testIdPrefix}listItem-listItemLeftIconHighlighted`;

export interface ListItemLeftIconHighlightedProps {
  icon: string;
  iconColor?: ColorName;
  backgroundColor?: ColorName;
  radius?: RadiusName;
}

export function ListItemLeftIconHighlighted({
  icon,
  iconColor,
  backgroundColor,
  radius,
}: ListItemLeftIconHighlightedProps) {
  return (
    <View
      testID={`${testId}-container`}
      width={40}
      height={40}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      borderRadius={radius}
    >
      <SVGSkia testID={`${testId}-icon`} svg={icon} size={24} color={iconColor} />
    </View>
  );
}
