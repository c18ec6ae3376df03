import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { Text, View } from '@qirv-uikit';

import { KeypadStep } from '../amount/KeypadStep';
import { useStep } from '../steps/useStep';
import { useSubmitRequest } from '../submission/useSubmitRequest';
import { describeAllowance, validateTickets } from './ticketRules';

/** Asks for the number of tickets. The only step if they are free. */
export function MySubventionRequestTicketingScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionRequestTicketing');
  const { send, isSending, refusalSheet } = useSubmitRequest(request);
  const [entry, setEntry] = useState('');
  const allowance = describeAllowance(i18n, request);
  const input = { numberOfTickets: Number(entry) };

  return (
    <>
      <KeypadStep
        testID="tivra-my-subvention-request-ticketing-screen-text-field"
        title={i18n.t('mySubventionRequestTicketingScreen.title')}
        entry={entry}
        onEntry={setEntry}
        message={validateTickets(i18n, entry, request)}
        labelCTA={
          request.needOnlinePayment
            ? i18n.t('mySubventionRequestTicketingScreen.labelCTA')
            : i18n.t('mySubventionRequestTicketingScreen.labelCTAFinal')
        }
        loadingCta={isSending}
        onPress={() => (request.needOnlinePayment ? goToNextStep(input) : send(input))}
      >
        {allowance && (
          <View
            backgroundColor="grey100"
            borderRadius="radii100"
            padding="spacing150"
            marginTop="spacing200"
          >
            <Text variant="bodyM1" color="grey700" textAlign="center">
              {allowance}
            </Text>
          </View>
        )}
      </KeypadStep>
      {refusalSheet}
    </>
  );
}
