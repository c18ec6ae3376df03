import { useRef, useState } from 'react';

import { useLocalization } from '@/core/localization';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { toNumber } from '../amount/amountRules';
import { KeypadStep } from '../amount/KeypadStep';
import { useStep } from '../steps/useStep';
import { AncvRequestModal } from './AncvRequestModal';
import { validateVoucherAmount } from './voucherRules';

/** Asks for the amount to request in digital holiday vouchers. */
export function MySubventionAncvRequestConnectScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionAncvRequestConnect');
  const [entry, setEntry] = useState('');
  const sheet = useRef<BottomModalV2Ref>(null);
  const remaining = Number(request.amount?.value ?? 0);
  const finish = () => goToNextStep({ amountSelected: { value: entry, currency: 'EUR' } });

  return (
    <>
      <KeypadStep
        testID="tivra-my-subvention-ancv-request-connect-screen-text-field"
        title={i18n.t('mySubventionAncvRequestConnectScreen.title')}
        prefix={i18n.t('mySubventionAncvRequestConnectScreen.textField.prefix')}
        placeholder={String(remaining)}
        hint={i18n.t('mySubventionAncvRequestConnectScreen.textField.description')}
        entry={entry}
        onEntry={setEntry}
        message={validateVoucherAmount(i18n, entry, request.amount)}
        labelCTA={i18n.t('mySubventionAncvRequestConnectScreen.labelCTA')}
        onPress={() =>
          toNumber(entry) < remaining && !request.multiUsage ? sheet.current?.present() : finish()
        }
      />
      <AncvRequestModal sheet={sheet} onContinue={finish} />
    </>
  );
}
