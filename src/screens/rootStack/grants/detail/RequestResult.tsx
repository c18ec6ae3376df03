import { useEffect, useEffectEvent, useRef } from 'react';
import { Text as NativeText } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { DetailedSituation } from '@/data/grants';
import { SheetTitle } from '@/shared/components';
import { SUBVENTION_MODAL_TYPE } from '@/shared/routes';
import { BottomModalV2, type BottomModalV2Ref, Button, getFontFamily, Text } from '@qirv-uikit';
import { preventLineBreaks } from '@tivra-uikit';

import { getResultTexts } from '../rules/resultTexts';

function trackResult(result: SUBVENTION_MODAL_TYPE, { perk }: DetailedSituation) {
  if (result !== SUBVENTION_MODAL_TYPE.SUCCESS) {
    void track('failedPaymentStripeCSEBenefits');
    return;
  }
  void track('successPaymentStripeCSEBenefits');
  void track('subventionSubmitSuccess', {
    type: perk.type,
    status: perk.needValidation ? 'New' : 'Validated',
  });
}

interface RequestResultProps {
  situation: DetailedSituation;
  result: SUBVENTION_MODAL_TYPE;
  onSuccess: () => void;
  onClosed: () => void;
}

/** Shows the outcome of a request on a sheet, once. */
export function RequestResult({ situation, result, onSuccess, onClosed }: RequestResultProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { header, title, description, labelCTA } = getResultTexts(i18n, result, situation);

  const showResult = useEffectEvent(() => {
    trackResult(result, situation);
    if (result === SUBVENTION_MODAL_TYPE.SUCCESS) onSuccess();
    sheet.current?.present();
  });
  useEffect(() => showResult(), [result]);

  return (
    <BottomModalV2 ref={sheet} onDismiss={onClosed}>
      <SheetTitle emoji={header} title={title} />
      <Text variant="bodyM1" textAlign="center" marginTop="spacing200">
        {description.map(({ text, tags }, index) => (
          <NativeText key={index} style={tags.includes('2') && getFontFamily('Inter', 'bold')}>
            {preventLineBreaks(text)}
          </NativeText>
        ))}
      </Text>
      <Button marginTop="spacing500" label={labelCTA} onPress={() => sheet.current?.dismiss()} />
    </BottomModalV2>
  );
}
