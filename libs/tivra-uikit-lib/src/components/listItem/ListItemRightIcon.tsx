import { testIdPrefix } from '../../testIdPrefix';
import { SVGSkia } from '../primitives';

export function ListItemRightIcon({ icon }: { icon: string }) {
  return <SVGSkia testID={`${testIdPrefix}listItem-listItemRightIcon`} svg={icon} size={24} />;
}
