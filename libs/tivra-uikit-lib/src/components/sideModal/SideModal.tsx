import type { ReactNode, Ref } from 'react';

import {
  BottomModalV2,
  type BottomModalV2Ref,
} from '@qirv-uikit/components/overlays/sheet/BottomModalV2';

import { Button } from '../button';
import { View } from '../primitives';

export type SideModalRef = BottomModalV2Ref;

export interface SideModalProps {
  ref?: Ref<SideModalRef>;
  content?: ReactNode;
  primaryLabel: string;
  /** The caller closes the sheet itself, as with the second button. */
  onPrimaryPress?: () => void;
  secondaryLabel?: string | null;
  onSecondaryPress?: () => void;
  /** Closed, by whatever means. */
  onDismiss?: () => void;
}

/** A sheet that explains one thing and ends in one or two buttons. */
export function SideModal({
  ref,
  content,
  primaryLabel,
  onPrimaryPress,
  secondaryLabel,
  onSecondaryPress,
  onDismiss,
}: SideModalProps) {
  return (
    <BottomModalV2 ref={ref} onDismiss={onDismiss}>
      {content}
      <View gap="100" marginTop="300">
        <Button label={primaryLabel} onPress={onPrimaryPress} />
        {secondaryLabel && (
          <Button
            label={secondaryLabel}
            variant="neutralTertiaryMedium"
            onPress={onSecondaryPress}
          />
        )}
      </View>
    </BottomModalV2>
  );
}
