import { graphql } from '@/graphql/graphql';

/** Stops the shipping of a card, or blocks it for good once it is shipped. */
export const CANCEL_MULTI_SHOP_CARD = graphql(`
  mutation cancelMultiShopCard($cardId: Long!, $userId: ID!) {
    cancelCardMultiShop(cardId: $cardId, beneficiaryId: $userId) {
      code
      message
    }
  }
`);
