import type { Ref } from 'react';

import { BottomModalV2, type BottomModalV2Ref, Button, Text } from '@qirv-uikit';

import { ButtonPair } from './ButtonPair';
import { SheetTitle } from './SheetTitle';

export interface ConfirmSheetProps {
  ref: Ref<BottomModalV2Ref>;
  /** An emoji above the title. */
  emoji: string;
  title: string;
  description: string;
  cancelLabel: string;
  cancelType?: 'secondary' | 'tertiary';
  confirmLabel: string;
  isLoading?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks for confirmation before an action that can't easily be undone. */
export function ConfirmSheet({
  ref,
  emoji,
  title,
  description,
  cancelLabel,
  cancelType = 'tertiary',
  confirmLabel,
  isLoading,
  onCancel,
  onConfirm,
}: ConfirmSheetProps) {
  return (
    <BottomModalV2 ref={ref}>
      <SheetTitle emoji={emoji} title={title} />
      <Text variant="bodyM1" textAlign="center" marginTop="spacing200" marginBottom="spacing400">
        {description}
      </Text>
      <ButtonPair>
        <Button type={cancelType} label={cancelLabel} onPress={onCancel} />
        <Button label={confirmLabel} isLoading={isLoading} onPress={onConfirm} />
      </ButtonPair>
    </BottomModalV2>
  );
}
