import { useMutation } from '@apollo/client/react';
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';
import { useContext } from 'react';

import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { CANCEL_MULTI_SHOP_CARD, firstPageOf, PURCHASED_CARDS } from '@/data/purchasedCards';
import { useCustomQuery } from '@/shared/query';
import { HandleMultiShopCardModalName, type RootStackParams } from '@/shared/routes';

import { SimpleModalComponent } from './SimpleModalComponent';

const messages = {
  [HandleMultiShopCardModalName.CancelMultiShopCard]: {
    success: 'cancelModal.cancelMessageSuccess',
    error: 'cancelModal.cancelMessageError',
  },
  [HandleMultiShopCardModalName.OpposeMultiShopCard]: {
    success: 'oppositionModal.oppositionMessageSuccess',
    error: 'oppositionModal.oppositionMessageError',
  },
} as const;

/** Asks before a multi-shop card is cancelled or blocked, and does it. */
export function HandleMultiShopCardModal() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const { params } = useRoute<RouteProp<RootStackParams, 'HandleMultiShopCardModal'>>();
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const [cancelCard, { loading }] = useMutation(CANCEL_MULTI_SHOP_CARD, {
    refetchQueries: [{ query: PURCHASED_CARDS, variables: firstPageOf('active') }],
    awaitRefetchQueries: true,
  });
  const userId = data?.authenticatedUser?.id;
  const texts = messages[params.modalName];
  const openOrders = () => navigation.navigate('MyPurchases', { refetch: true });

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

  const confirm = async () => {
    if (!userId || loading) return;
    const outcome = (await isDone(userId)) ? 'success' : 'error';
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
      isButtonLoading={loading}
    />
  );
}
