import { testIdPrefix } from '../../testIdPrefix';
import { SVGSkia, View } from '../primitives';

const testId = `${testIdPrefix}listItem-listItemLeftIcon`;

export function ListItemLeftIcon({ icon }: { icon: string }) {
  return (
    <View
      testID={`${testId}-container`}
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
    >
      <SVGSkia testID={`${testId}-icon`} svg={icon} size={24} />
    </View>
  );
}
