import type { RefObject } from 'react';

import { SheetTitle } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text, View } from '@qirv-uikit';

interface ConfirmSheetProps {
  sheet: RefObject<BottomModalV2Ref | null>;
  title: string;
  description: string;
  backLabel: string;
  continueLabel: string;
  onContinue: () => void;
}

/** Money is at stake: the user reads what they are about to do, and may go back. */
export function ConfirmSheet({
  sheet,
  title,
  description,
  backLabel,
  continueLabel,
  onContinue,
}: ConfirmSheetProps) {
  const close = () => sheet.current?.dismiss();

  function goOn() {
    close();
    onContinue();
  }

  return (
    <BottomModalV2 ref={sheet}>
      <SheetTitle sign="💸" title={title} />
      <Text variant="bodyM1" textAlign="center" marginVertical="spacing200">
        {description}
      </Text>
      <View flexDirection="row" gap="200">
        <View flex={1}>
          <Button type="secondary" label={backLabel} onPress={close} />
        </View>
        <View flex={1}>
          <Button label={continueLabel} onPress={goOn} />
        </View>
      </View>
    </BottomModalV2>
  );
}
