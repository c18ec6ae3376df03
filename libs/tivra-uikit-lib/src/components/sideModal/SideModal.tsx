import type { ReactNode, Ref } from 'react';

import { useTheme } from '../../theme';
import { Button } from '../button';
import { View } from '../primitives';
import { Sheet, type SheetRef } from '../sheet';

export type SideModalRef = SheetRef;

export interface SideModalProps {
  ref?: Ref<SideModalRef>;
  /** Screen reader label. In browsers, defaults to the sheet's heading or first line. */
  accessibilityLabel?: string;
  content?: ReactNode;
  primaryLabel: string;
  /** Neither button closes the sheet: the caller does. */
  onPrimaryPress?: () => void;
  isPrimaryDisabled?: boolean;
  secondaryLabel?: string | null;
  onSecondaryPress?: () => void;
  /** Called whenever the sheet has closed, by the user or from code. */
  onDismiss?: () => void;
}

/** Sheet with some content and one or two buttons. */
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
