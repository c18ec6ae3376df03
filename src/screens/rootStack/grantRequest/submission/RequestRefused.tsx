import type { RefObject } from 'react';

import { useLocalization } from '@/core/localization';
import { SheetTitle } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text } from '@qirv-uikit';

/** Says that the request was not created. The step beneath keeps its input for a retry. */
export function RequestRefused({ sheet }: { sheet: RefObject<BottomModalV2Ref | null> }) {
  const { i18n } = useLocalization();
  const description = i18n.rich('mySubventionsDetailScreen.errorModal.description');
  return (
    <BottomModalV2 ref={sheet}>
      <SheetTitle emoji="❌" title={i18n.t('mySubventionsDetailScreen.errorModal.title')} />
      <Text variant="bodyM1" textAlign="center" marginTop="spacing200">
        {description.map(({ text }) => text).join('')}
      </Text>
      <Button
        marginTop="spacing500"
        label={i18n.t('mySubventionsDetailScreen.errorModal.labelCTA')}
        onPress={() => sheet.current?.dismiss()}
      />
    </BottomModalV2>
  );
}
