import type { Ref } from 'react';

import {
  BottomModalV2,
  type BottomModalV2Ref,
  Button,
  getFontFamily,
  Text,
  View,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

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
  const { fontFamily } = useTheme();
  return (
    <BottomModalV2 ref={ref}>
      <Text variant="headingXXL" textAlign="center" aria-hidden>
        {sign}
      </Text>
      <Text
        role="heading"
        variant="headingM"
        textAlign="center"
        marginVertical="spacing200"
        {...getFontFamily(fontFamily.inter, 'semi-bold')}
      >
        {title}
      </Text>
      <Text variant="bodyM1" textAlign="center">
        {description}
      </Text>
      <View flexDirection="row" gap="spacing150" marginTop="spacing400">
        <Button flex={1} type="tertiary" label={cancelLabel} onPress={onCancel} />
        <Button flex={1} label={confirmLabel} isLoading={isLoading} onPress={onConfirm} />
      </View>
    </BottomModalV2>
  );
}
