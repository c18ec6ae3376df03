import { useState } from 'react';

import { useLocalization } from '@/core/localization';

import { useStep } from '../steps/useStep';
import { formatEuros, getRefund, validateExpense } from './amountRules';
import { KeypadStep } from './KeypadStep';
import { SubventionSummaryCard } from './SubventionSummaryCard';

/** Asks for the amount spent, and previews the refund. */
export function MySubventionRequestReimbursementAmountScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionRequestReimbursementAmount');
  const [entry, setEntry] = useState('');
  const message = validateExpense(i18n, entry);
  const amountSelected = { value: entry.replace(',', '.'), currency: 'EUR' };
  return (
    <KeypadStep
      commaTile
      testID="tivra-my-subvention-request-reimbursement-amount-screen-text-field"
      title={i18n.t('mySubventionRequestReimbursementAmountScreen.title')}
      prefix={i18n.t('mySubventionRequestAmountScreen.textField.prefix')}
      entry={entry}
      onEntry={setEntry}
      message={message}
      labelCTA={i18n.t('mySubventionRequestReimbursementAmountScreen.labelCTA')}
      onPress={() => goToNextStep({ amountSelected })}
    >
      <SubventionSummaryCard
        percentage={request.percentage}
        refund={
          entry && !message
            ? formatEuros(getRefund(entry, request.amount, request.percentage))
            : undefined
        }
      />
    </KeypadStep>
  );
}
