import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';

import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { useNow } from '@/core/state';
import type { Recipient } from '@/data/distributions';
import { GIFT_CONFIGURATION } from '@/data/purchase';
import { isPositive } from '@/shared/format';
import { Page, QueryBoundary } from '@/shared/page';
import { BottomModalV2, Button, Text, type BottomModalV2Ref } from '@qirv-uikit';

import type { SharingSteps } from '../routes';
import { canShare, getBounds, getRemainder } from '../rules';
import { SelectedPaymentWallet } from '../SelectedPaymentWallet';
import { useSharing } from '../SharedDistributionsStackContext';
import { useSource } from '../useSource';
import { NewRecipientButton } from './NewRecipientButton';
import { NewRecipientForm } from './NewRecipientForm';
import { RecipientInformation } from './RecipientInformation';

const texts = 'sharedDistribution.recipientsSelectionScreen';

/** Asks for the recipients and their amounts. */
export function RecipientsSelectionScreen() {
  const { i18n } = useLocalization();
  const source = useSource(useRoute<RouteProp<SharingSteps, 'RecipientsSelectionScreen'>>().params);
  const { navigate } = useNavigation<NativeStackNavigationProp<SharingSteps>>();
  const configuration = useCustomQuery(GIFT_CONFIGURATION);
  const { data: user } = useCustomQuery(CURRENT_USER);
  const { recipients, setRecipients } = useSharing();
  const now = useNow();
  const sheet = useRef<BottomModalV2Ref>(null);
  const [editedRecipient, setEditedRecipient] = useState<Recipient>();

  const others = recipients.filter((recipient) => recipient !== editedRecipient);
  const close = () => sheet.current?.dismiss();

  function open(recipient?: Recipient) {
    void track(recipient ? 'shareBalanceEditRecipients' : 'shareBalanceAddRecipients');
    setEditedRecipient(recipient);
    sheet.current?.present();
  }

  function save(recipient: Recipient) {
    void track('shareBalanceConfirmRecipientsInfos');
    setRecipients(
      editedRecipient
        ? recipients.map((existing) => (existing === editedRecipient ? recipient : existing))
        : [...recipients, recipient],
    );
    close();
  }

  function remove() {
    void track('shareBalanceDeleteRecipientsInfos');
    setRecipients(others);
    close();
  }

  function openSummary() {
    void track('shareBalanceStep2');
    navigate('BalanceSharingSummary', source);
  }

  return (
    <QueryBoundary query={configuration}>
      {({ giftConfiguration }) => (
        <Page
          footer={
            <Button
              testID="tivra-recipients-selection-cta"
              label={i18n.t(`${texts}.finalizeButton`)}
              disable={!canShare(source, recipients, now)}
              onPress={openSummary}
            />
          }
        >
          <Text role="heading" variant="headingL" textAlign="center">
            {i18n.t(`${texts}.title`)}
          </Text>
          <Text variant="bodyM1" color="grey700" textAlign="center">
            {i18n.t(`${texts}.availableBalance`)}
          </Text>
          <SelectedPaymentWallet source={source} />
          <Text role="heading" variant="headingXS">
            {i18n.t(`${texts}.recipientTitle`)}
          </Text>
          {recipients.map((recipient) => (
            <RecipientInformation
              key={recipient.mail}
              recipient={recipient}
              onPress={() => open(recipient)}
            />
          ))}
          {isPositive(getRemainder(source.leftAmount, recipients)) && (
            <NewRecipientButton onPress={() => open()} />
          )}
          <BottomModalV2
            ref={sheet}
            accessibilityLabel={i18n.t(`${texts}.modalTitle`)}
            onDismiss={() => setEditedRecipient(undefined)}
          >
            <NewRecipientForm
              recipient={editedRecipient}
              others={others}
              ownMail={user?.authenticatedUser?.mail}
              currency={source.leftAmount.currency}
              bounds={getBounds(
                giftConfiguration?.sharing,
                getRemainder(source.leftAmount, others),
              )}
              onSave={save}
              onDelete={remove}
              onClose={close}
            />
          </BottomModalV2>
        </Page>
      )}
    </QueryBoundary>
  );
}
