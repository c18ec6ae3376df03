import { Sheet, type SheetProps, type SheetRef } from '@tivra-uikit/components/sheet';

import { testId as kitTestId } from '../../testId';
import { useScreenSpacing } from '../primitives';

export type BottomModalV2Ref = SheetRef;
export type BottomModalV2Props = SheetProps;

/** A `Sheet` with the standard screen margin. */
export function BottomModalV2({
  style,
  testId = kitTestId('bottom-modal-v2'),
  ...rest
}: BottomModalV2Props) {
  const { margin } = useScreenSpacing();
  return <Sheet testId={testId} style={[{ paddingHorizontal: margin }, style]} {...rest} />;
}
