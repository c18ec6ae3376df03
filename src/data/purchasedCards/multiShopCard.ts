import type { ApolloClient } from '@apollo/client';

import { mutate, RefusedError } from '@/core/gateway';
import { getUserId } from '@/core/session';
import { graphql } from '@/graphql/graphql';

import { refreshAmounts } from '../amounts';
import { CANCEL_MULTI_SHOP_CARD } from './cancelMultiShopCard';
import type { PurchasedCard } from './documents';
import { refreshCards } from './refreshCards';

/** What stopping a card for good costs. */
export const OPPOSITION_MULTI_FEES = graphql(`
  query cardMultiShopOppositionFees {
    cardMultiShopOppositionFees {
      currency
      value
    }
  }
`);

const UNLOCK_MULTI_SHOP_CARD = graphql(`
  mutation UnlockPinMultiShopsCard($beneficiaryId: ID!, $cardId: Long!) {
    unblockPinCardMultiShop(beneficiaryId: $beneficiaryId, cardId: $cardId) {
      message
      code
    }
  }
`);

const UPDATE_MULTI_SHOPS_CARD_PHONE_NUMBER = graphql(`
  mutation updateMultiShopsCardPhoneNumber(
    $beneficiaryId: ID!
    $cardId: Long!
    $phoneNumber: String!
  ) {
    updateMultiShopsCardPhoneNumber(
      beneficiaryId: $beneficiaryId
      cardId: $cardId
      phoneNumber: $phoneNumber
    ) {
      message
      code
      __typename
    }
  }
`);

/** Stops the shipping of a card, or the card itself once it is shipped. */
export async function stopMultiShopCard(client: ApolloClient, { id }: PurchasedCard) {
  const userId = await getUserId(client);
  await mutate(client, CANCEL_MULTI_SHOP_CARD, { cardId: Number(id), userId });
  void refreshCards(client, ['expired']);
  // What was on the card comes back.
  void refreshAmounts(client);
}

/** Lets a card be used again after too many wrong PINs. */
export async function unlockMultiShopCard(client: ApolloClient, { id }: PurchasedCard) {
  const beneficiaryId = await getUserId(client);
  const card = { beneficiaryId, cardId: Number(id) };
  const { unblockPinCardMultiShop } = await mutate(client, UNLOCK_MULTI_SHOP_CARD, card);
  // Only nothing at all means that it is done.
  if (unblockPinCardMultiShop) throw new RefusedError('The card stays locked');
  void refreshCards(client, ['active']);
}

type CardPhone = { card: PurchasedCard; phoneNumber: string };

/** Changes where the card's PIN and news are sent. */
export async function saveCardPhone(client: ApolloClient, { card, phoneNumber }: CardPhone) {
  const beneficiaryId = await getUserId(client);
  await mutate(client, UPDATE_MULTI_SHOPS_CARD_PHONE_NUMBER, {
    beneficiaryId,
    cardId: Number(card.id),
    phoneNumber,
  });
  void refreshCards(client, ['active']);
  return phoneNumber;
}
