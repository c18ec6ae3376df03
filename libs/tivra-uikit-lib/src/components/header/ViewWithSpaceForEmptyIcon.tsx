import { View } from '../primitives';

/** Keeps the title in the middle where a side has no part. */
export function ViewWithSpaceForEmptyIcon() {
  return <View flexBasis={40} />;
}
