import type { ReactNode, Ref } from 'react';

import { useTheme } from '../../theme';
import { Button } from '../button';
import { View } from '../primitives';
import { Sheet, type SheetRef } from '../sheet';

export type SideModalRef = SheetRef;

export interface SideModalProps {
  ref?: Ref<SideModalRef>;
  /** What screen readers call the sheet; its first words when absent. */
  accessibilityLabel?: string;
  content?: ReactNode;
  primaryLabel: string;
  /** The caller closes the sheet itself, as with the second button. */
  onPrimaryPress?: () => void;
  isPrimaryDisabled?: boolean;
  secondaryLabel?: string | null;
  onSecondaryPress?: () => void;
  /** Closed, by whatever means. */
  onDismiss?: () => void;
}

/** A sheet that explains one thing and ends in one or two buttons. */
export function SideModal({
  ref,
  accessibilityLabel,
  content,
  primaryLabel,
  onPrimaryPress,
  isPrimaryDisabled,
  secondaryLabel,
  onSecondaryPress,
  onDismiss,
}: SideModalProps) {
  const { spacing } = useTheme();
  return (
    <Sheet
      ref={ref}
      accessibilityLabel={accessibilityLabel}
      onDismiss={onDismiss}
      style={{ paddingHorizontal: spacing['200'] }}
    >
      {content}
      <View gap="100" marginTop="300">
        <Button label={primaryLabel} disabled={isPrimaryDisabled} onPress={onPrimaryPress} />
        {secondaryLabel && (
          <Button
            label={secondaryLabel}
            variant="neutralTertiaryMedium"
            onPress={onSecondaryPress}
          />
        )}
      </View>
    </Sheet>
  );
}
