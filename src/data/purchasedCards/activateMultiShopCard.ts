import { mutateIdempotently, refresh, type MutationClient } from '@/core/gateway';
import { getUserId } from '@/core/session';
import { graphql } from '@/graphql/graphql';

import { isActivated } from './cardUse';
import { SINGLE_PURCHASED_CARD, type PurchasedCard } from './documents';
import { fetchMultiShopCard } from './fetchMultiShopCard';
import { refreshCards } from './refreshCards';

const ACTIVATE_MULTI_SHOP_CARD = graphql(`
  mutation activateMultiShopCard(
    $cardId: Long!
    $beneficiaryId: ID!
    $lastDigits: String
    $token: String!
  ) {
    activateCard(
      beneficiaryId: $beneficiaryId
      cardId: $cardId
      lastDigits: $lastDigits
      publicToken: $token
    ) {
      code
      message
    }
  }
`);

type PrintedCodes = {
  card: PurchasedCard;
  /** The nine digits at the bottom of the card. */
  token: string;
  /** The last digits of the card number. */
  lastDigits: string;
};

/** Activates a card with the codes printed on it, and returns the updated card. */
export async function activateMultiShopCard(
  client: MutationClient,
  { card, token, lastDigits }: PrintedCodes,
): Promise<PurchasedCard> {
  const variables = { beneficiaryId: await getUserId(client), cardId: Number(card.id) };
  const query = SINGLE_PURCHASED_CARD;
  const activation = { ...variables, token, lastDigits };
  await mutateIdempotently(client, ACTIVATE_MULTI_SHOP_CARD, activation, {
    queueKey: card.id,
    done: (response) => !response.activateCard,
    find: async () => isActivated(await fetchMultiShopCard(client, variables)),
  });
  await refresh(client, query, variables);
  void refreshCards(client, ['active']);
  const cached = client.readQuery({ query, variables })?.purchasedCard;
  const updated = cached && 'activationDate' in cached ? cached : undefined;
  return {
    ...card,
    ...updated,
    // The list query selects more of the shop.
    shop: card.shop,
    activationDate: updated?.activationDate ?? new Date().toISOString(),
  };
}
