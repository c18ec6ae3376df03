import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { usePurchaseInfos, type NominativeFormsInputsProps } from '@/data/purchase';
import { Page } from '@/shared/page';
import { Button, Text } from '@qirv-uikit';

import type { PurchaseStackParams } from '../routes';
import { getTicketKey, listTickets, saveHolder, type CardOwner, type Ticket } from './holders';
import { NominativeDetail } from './NominativeDetail';

/** Asks for the holder of each ticket. Holders are saved one by one. */
export function NominativeScreen() {
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { purchaseInfos, setPurchaseInfos } = usePurchaseInfos();
  const [holders, setHolders] = useState<NominativeFormsInputsProps[]>([]);
  /** Keys of the tickets whose saved holder is being edited. */
  const [editedKeys, setEditedKeys] = useState<string[]>([]);

  const tickets = listTickets(purchaseInfos.labelStockSelected);
  const isComplete =
    tickets.length > 0 && holders.length === tickets.length && editedKeys.length === 0;

  function save(ticket: Ticket, owner: CardOwner) {
    const nominativeForms = saveHolder(holders, ticket, owner);
    setHolders(nominativeForms);
    setPurchaseInfos({ nominativeForms });
    setEditedKeys(editedKeys.filter((key) => key !== getTicketKey(ticket)));
  }

  return (
    <Page
      note={isComplete && <Text variant="bodyS1">{i18n.t('nominativeFormScreen.disclaimer')}</Text>}
      footer={
        isComplete && (
          <>
            <Button
              label={i18n.t('nominativeFormScreen.nextButtonLabel')}
              disable={isOffline}
              onPress={() => navigation.navigate('SummaryTransaction')}
            />
            <Button
              type="tertiary"
              label={i18n.t('nominativeFormScreen.backButtonLabel')}
              onPress={() => navigation.goBack()}
            />
          </>
        )
      }
    >
      <Text>{i18n.t('nominativeFormScreen.description')}</Text>
      {tickets.map((ticket) => {
        const key = getTicketKey(ticket);
        return (
          <NominativeDetail
            key={key}
            shopName={purchaseInfos.shop?.name ?? ''}
            ticket={ticket}
            owner={holders.find((holder) => getTicketKey(holder) === key)?.inputCardOwner}
            isEditMode={editedKeys.includes(key)}
            onSubmit={(owner) => save(ticket, owner)}
            onEdit={() => setEditedKeys([...editedKeys, key])}
          />
        );
      })}
    </Page>
  );
}
