import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { BottomModalV2, Button, Text, type BottomModalV2Ref } from '@qirv-uikit';

interface DependentChildrenSheetProps {
  ref: Ref<BottomModalV2Ref>;
  onAnswer: (hasDependentChildren: boolean) => void;
}

/** Asks whether there are children to declare. */
export function DependentChildrenSheet({ ref, onAnswer }: DependentChildrenSheetProps) {
  const { i18n } = useLocalization();
  return (
    <BottomModalV2 ref={ref}>
      <Text variant="headingXXL" textAlign="center" aria-hidden>
        👨‍👩‍👧‍👦
      </Text>
      <Text role="heading" variant="headingM" textAlign="center" marginVertical="spacing300">
        {i18n.t('rightOwnersScreen.modalTitle')}
      </Text>
      <Button
        type="secondary"
        label={i18n.t('rightOwnersScreen.yesLabel')}
        onPress={() => onAnswer(true)}
      />
      <Button
        type="secondary"
        marginTop="spacing150"
        label={i18n.t('rightOwnersScreen.noLabel')}
        onPress={() => onAnswer(false)}
      />
    </BottomModalV2>
  );
}
