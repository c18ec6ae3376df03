import { useRef, type RefObject } from 'react';

import { SheetTitle } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text, View } from '@qirv-uikit';

interface ConfirmSheetProps {
  sheet: RefObject<BottomModalV2Ref | null>;
  title: string;
  description: string;
  backLabel: string;
  continueLabel: string;
  /** Called once the sheet has closed. */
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
  const isConfirmed = useRef(false);

  function close(confirmed: boolean) {
    isConfirmed.current = confirmed;
    sheet.current?.dismiss();
  }

  function finish() {
    if (isConfirmed.current) onContinue();
    isConfirmed.current = false;
  }

  return (
    <BottomModalV2 ref={sheet} onDismiss={finish}>
      <SheetTitle sign="💸" title={title} />
      <Text variant="bodyM1" textAlign="center" marginVertical="spacing200">
        {description}
      </Text>
      <View flexDirection="row" gap="200">
        <View flex={1}>
          <Button type="secondary" label={backLabel} onPress={() => close(false)} />
        </View>
        <View flex={1}>
          <Button label={continueLabel} onPress={() => close(true)} />
        </View>
      </View>
    </BottomModalV2>
  );
}
