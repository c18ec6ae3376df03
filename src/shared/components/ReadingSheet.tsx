import type { Ref } from 'react';

import { BottomModalV2, type BottomModalV2Ref, Button, getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { CloseButton } from './CloseButton';

interface ReadingSheetProps {
  ref: Ref<BottomModalV2Ref>;
  title: string;
  text?: string | null;
  closeLabel: string;
  onClose: () => void;
}

/** A text that is too long for its place, under its title. */
export function ReadingSheet({ ref, title, text, closeLabel, onClose }: ReadingSheetProps) {
  const { fontFamily } = useTheme();
  return (
    <BottomModalV2 ref={ref}>
      <CloseButton onPressClose={onClose} />
      <Text
        role="heading"
        variant="headingM"
        marginTop="spacing100"
        {...getFontFamily(fontFamily.inter, 'semi-bold')}
      >
        {title}
      </Text>
      <Text variant="bodyM1" marginVertical="spacing200">
        {text}
      </Text>
      <Button type="secondary" label={closeLabel} onPress={onClose} />
    </BottomModalV2>
  );
}
