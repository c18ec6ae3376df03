import type { ApolloClient } from '@apollo/client';

import { fetchLatest } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

const MULTI_SHOP_CARD_STATE = graphql(`
  query MultiShopCardState($cardId: Long!, $beneficiaryId: ID!) {
    purchasedCard(cardId: $cardId, beneficiaryId: $beneficiaryId) {
      id
      cancellationDate
      ... on CardMultiShop {
        oppositionDate
        expeditionDate
        activationDate
        shippingAddress {
          id
          phoneNumber
        }
      }
    }
  }
`);

/** Fetches the current state of a multi-shop card. Throws if it could not be read. */
export async function fetchMultiShopCard(
  client: ApolloClient,
  variables: { cardId: number; beneficiaryId: string },
) {
  const card = (await fetchLatest(client, MULTI_SHOP_CARD_STATE, variables))?.purchasedCard;
  const isRead = card && 'activationDate' in card && card.expeditionDate !== undefined;
  if (!isRead) throw new Error('The card could not be read');
  return card;
}
