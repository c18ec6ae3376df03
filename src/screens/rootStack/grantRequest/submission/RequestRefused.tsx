import { useRef, useImperativeHandle, type Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { SheetTitle } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref, Button, Text } from '@qirv-uikit';

/** Tells that there is no request, over the step that keeps everything for the next try. */
export function RequestRefused({ ref }: { ref: Ref<BottomModalV2Ref> }) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  useImperativeHandle<BottomModalV2Ref | null, BottomModalV2Ref | null>(ref, () => sheet.current);
  const description = i18n.rich('mySubventionsDetailScreen.errorModal.description');
  return (
    <BottomModalV2 ref={sheet}>
      <SheetTitle sign="❌" title={i18n.t('mySubventionsDetailScreen.errorModal.title')} />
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
