import type { ApolloClient } from '@apollo/client';
import { StackActions, useNavigation } from '@react-navigation/native';

import { stopMultiShopCard, type PurchasedCard } from '@/data/purchasedCards';
import { useSend } from '@/shared/form';

/** Stops a card or its shipping. Whether or not it works, the list of cards tells how it stands. */
export function useStopCard(card: PurchasedCard, texts: { success: string; failure: string }) {
  const navigation = useNavigation();

  async function stop(client: ApolloClient) {
    try {
      await stopMultiShopCard(client, card);
    } finally {
      if (navigation.isFocused()) {
        navigation.dispatch(StackActions.popTo('MyPurchases', { refetch: true }));
      }
    }
  }

  const { send, isSending } = useSend(stop, { ...texts, onDone: () => undefined });
  return { stopCard: () => void send(undefined), isStopping: isSending };
}
