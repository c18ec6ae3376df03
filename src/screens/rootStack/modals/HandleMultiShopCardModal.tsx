import { useApolloClient } from '@apollo/client/react';
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { startMutation, UnknownOutcomeError } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { stopMultiShopCard } from '@/data/purchasedCards';
import type { TranslationKey } from '@/i18n';
import { HandleMultiShopCardModalName, type RootStackParams } from '@/shared/routes';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { SimpleModalComponent } from './SimpleModalComponent';

type Outcomes = { success: TranslationKey; error: TranslationKey };

const messages: Record<HandleMultiShopCardModalName, Outcomes> = {
  [HandleMultiShopCardModalName.CancelMultiShopCard]: {
    success: 'cancelModal.cancelMessageSuccess',
    error: 'cancelModal.cancelMessageError',
  },
  [HandleMultiShopCardModalName.OpposeMultiShopCard]: {
    success: 'oppositionModal.oppositionMessageSuccess',
    error: 'oppositionModal.oppositionMessageError',
  },
};

/** Cancels or blocks a multi-shop card, after a confirmation. */
export function HandleMultiShopCardModal() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const { params } = useRoute<RouteProp<RootStackParams, 'HandleMultiShopCardModal'>>();
  const client = useApolloClient();
  const [isRunning, setIsRunning] = useState(false);
  const texts = messages[params.modalName];
  const openOrders = () =>
    navigation.dispatch(StackActions.popTo('MyPurchases', { refetch: true }));

  const stopCard = () =>
    stopMultiShopCard(startMutation(client).client, params.data).then(
      () => ({ text: texts.success, type: SnackbarType.Success }),
      (error: unknown) => {
        console.warn('The card could not be cancelled: ', error);
        const isOutcomeKnown = !(error instanceof UnknownOutcomeError);
        const text = isOutcomeKnown ? texts.error : 'common.sending.unsettledState';
        return { text, type: SnackbarType.Error };
      },
    );

  const confirm = async () => {
    if (isRunning) return;
    setIsRunning(true);
    const { text, type } = await stopCard();
    setIsRunning(false);
    openOrders();
    showBottomSnackbar(i18n.t(text), type);
  };

  const isOpposition = params.modalName === HandleMultiShopCardModalName.OpposeMultiShopCard;
  return (
    <SimpleModalComponent
      content={params.content}
      secondaryContent={params.secondaryContent}
      primaryLabel={params.primaryLabel}
      secondaryLabel={params.secondaryLabel}
      primaryCallback={() => void confirm()}
      secondaryCallback={isOpposition ? navigation.goBack : openOrders}
      isButtonLoading={isRunning}
    />
  );
}
