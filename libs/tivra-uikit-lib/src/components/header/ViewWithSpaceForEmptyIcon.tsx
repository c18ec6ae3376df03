import { View } from '../primitives';

/** Keeps the title centred if one side of the header is empty. */
export function ViewWithSpaceForEmptyIcon() {
  return <View flexBasis={40} />;
}
