import { useMutation } from '@apollo/client/react';
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';
import { useContext, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { CANCEL_MULTI_SHOP_CARD, firstPageOf, PURCHASED_CARDS } from '@/data/purchasedCards';
import type { TranslationKey } from '@/i18n';
import { HandleMultiShopCardModalName, type RootStackParams } from '@/shared/routes';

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

/** Asks before a multi-shop card is cancelled or blocked, and does it. */
export function HandleMultiShopCardModal() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const { params } = useRoute<RouteProp<RootStackParams, 'HandleMultiShopCardModal'>>();
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const [cancelCard, { client }] = useMutation(CANCEL_MULTI_SHOP_CARD);
  const [isRunning, setIsRunning] = useState(false);
  const userId = data?.authenticatedUser?.id;
  const texts = messages[params.modalName];
  const openOrders = () =>
    navigation.dispatch(StackActions.popTo('MyPurchases', { refetch: true }));

  /** Only an answer without a code means that the gateway has done it. */
  async function isDone(id: string) {
    try {
      const answer = await cancelCard({
        variables: { cardId: Number(params.data.id), userId: id },
      });
      return !answer.data?.cancelCardMultiShop?.code;
    } catch (error) {
      console.warn('The card could not be cancelled: ', error);
      return false;
    }
  }

  /** The card is cancelled, whether or not the list can be read again. */
  async function refreshOrders() {
    const query = { query: PURCHASED_CARDS, variables: firstPageOf('active') };
    await client.query({ ...query, fetchPolicy: 'network-only' }).catch(() => undefined);
  }

  const confirm = async () => {
    if (!userId || isRunning) return;
    setIsRunning(true);
    const outcome = (await isDone(userId)) ? 'success' : 'error';
    if (outcome === 'success') await refreshOrders();
    setIsRunning(false);
    openOrders();
    showBottomSnackbar(
      i18n.t(texts[outcome]),
      outcome === 'success' ? SnackbarType.Success : SnackbarType.Error,
    );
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
