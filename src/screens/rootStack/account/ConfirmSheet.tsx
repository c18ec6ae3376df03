import type { Ref } from 'react';

import { SheetTitle } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text, View } from '@qirv-uikit';

interface ConfirmSheetProps {
  ref: Ref<BottomModalV2Ref>;
  /** An emoji above the title. */
  sign: string;
  title: string;
  description: string;
  cancelLabel: string;
  confirmLabel: string;
  isLoading: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks before something is done that cannot simply be undone. */
export function ConfirmSheet({
  ref,
  sign,
  title,
  description,
  cancelLabel,
  confirmLabel,
  isLoading,
  onCancel,
  onConfirm,
}: ConfirmSheetProps) {
  return (
    <BottomModalV2 ref={ref}>
      <SheetTitle sign={sign} title={title} />
      <Text variant="bodyM1" textAlign="center" marginTop="spacing200">
        {description}
      </Text>
      <View flexDirection="row" gap="spacing150" marginTop="spacing400">
        <Button flex={1} type="tertiary" label={cancelLabel} onPress={onCancel} />
        <Button flex={1} label={confirmLabel} isLoading={isLoading} onPress={onConfirm} />
      </View>
    </BottomModalV2>
  );
}
