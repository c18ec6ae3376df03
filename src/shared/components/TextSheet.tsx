import type { Ref } from 'react';

import { BottomModalV2, type BottomModalV2Ref, Button, Text } from '@qirv-uikit';

import { CloseButton } from './CloseButton';

interface TextSheetProps {
  ref: Ref<BottomModalV2Ref>;
  title: string;
  text?: string | null;
  closeLabel: string;
  onClose: () => void;
}

/** Shows the full version of a text that is truncated elsewhere. */
export function TextSheet({ ref, title, text, closeLabel, onClose }: TextSheetProps) {
  return (
    <BottomModalV2 ref={ref}>
      <CloseButton onPressClose={onClose} />
      <Text role="heading" variant="headingM" weight="semi-bold" marginTop="spacing100">
        {title}
      </Text>
      <Text variant="bodyM1" marginVertical="spacing200">
        {text}
      </Text>
      <Button type="secondary" label={closeLabel} onPress={onClose} />
    </BottomModalV2>
  );
}
