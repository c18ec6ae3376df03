import { useState } from 'react';

import { useLocalization } from '@/core/localization';

import { useStep } from '../steps/useStep';
import { validateAmount } from './amountRules';
import { KeypadStep } from './KeypadStep';

/** Asks for the amount to request. */
export function MySubventionRequestAmountScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionRequestAmount');
  const [entry, setEntry] = useState('');
  return (
    <KeypadStep
      testID="tivra-my-subvention-request-amount-screen-text-field"
      title={i18n.t('mySubventionRequestAmountScreen.title')}
      prefix={i18n.t('mySubventionRequestAmountScreen.textField.prefix')}
      placeholder={request.amount ? String(Number(request.amount.value)) : undefined}
      entry={entry}
      onEntry={setEntry}
      message={validateAmount(i18n, entry, request.amount)}
      labelCTA={i18n.t('mySubventionRequestAmountScreen.labelCTA')}
      onPress={() => goToNextStep({ amountSelected: { value: entry, currency: 'EUR' } })}
    />
  );
}
