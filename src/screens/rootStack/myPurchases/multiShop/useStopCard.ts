import { StackActions, useNavigation } from '@react-navigation/native';

import type { MutationClient } from '@/core/gateway';
import {
  fetchMultiShopCard,
  isShipped,
  stopMultiShopCard,
  useCardVariables,
  type PurchasedCard,
} from '@/data/purchasedCards';
import { useSend } from '@/shared/form';

/** Blocks a card or cancels its shipping. Then returns to the list, even if it failed. */
export function useStopCard(card: PurchasedCard, texts: { success: string; failure: string }) {
  const navigation = useNavigation();
  const variables = useCardVariables(card);

  /**
   * Cancelling is free only until the card has been shipped: check that before sending. Blocking a
   * lost card must not wait for a check.
   */
  const expected = isShipped(card)
    ? undefined
    : {
        value: false,
        read: async (client: MutationClient) =>
          isShipped(await fetchMultiShopCard(client, variables)),
      };

  async function stop(client: MutationClient) {
    try {
      await stopMultiShopCard(client, card);
    } finally {
      if (navigation.isFocused()) {
        navigation.dispatch(StackActions.popTo('MyPurchases', { refetch: true }));
      }
    }
  }

  const { send, isSending } = useSend(stop, { ...texts, expected, onDone: () => undefined });
  return { stopCard: () => void send(undefined), isStopping: isSending };
}
