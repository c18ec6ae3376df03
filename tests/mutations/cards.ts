import type { ApolloClient } from '@apollo/client';

import { FOOD_CUSTOMER_CARDS, type MealCard } from '@/data/mealCard';
import {
  activateMultiShopCard,
  getFirstPage,
  PURCHASED_CARDS,
  saveCardPhone,
  stopMultiShopCard,
  switchConsumedCard,
  unlockMultiShopCard,
} from '@/data/purchasedCards';
import { CardBlockingReason } from '@/graphql/schema';
import { activateFoodCard } from '@/screens/rootStack/cardActivation/foodCardPin';
import { blockCard } from '@/screens/rootStack/mealCard/blockCard';
import { switchContactless, switchLock } from '@/screens/rootStack/mealCard/card/updateCard';
import { unblockPin } from '@/screens/rootStack/mealCard/unblock/unblockPin';
import { orderMealCard } from '@/screens/rootStack/orderNewCard/orderMealCard';

import { row } from './row';

const beneficiaryId = 'camille';

async function findMealCard(client: ApolloClient): Promise<MealCard & { id: string }> {
  const { data } = await client.query({ query: FOOD_CUSTOMER_CARDS, variables: { beneficiaryId } });
  const card = data?.foodCustomerCards?.items[0];
  if (!card?.id) throw new Error('There is no meal card');
  return { ...card, id: card.id };
}

/** The multi-shop cards, newest first: one on its way, one that has arrived, one in use. */
async function findMultiShopCards(client: ApolloClient) {
  const { data } = await client.query({
    query: PURCHASED_CARDS,
    variables: { ...getFirstPage('active'), request: { pageIndex: 0, pageSize: 99 } },
  });
  const cards = data?.authenticatedUser?.purchasedCards?.items ?? [];
  return cards.filter((card) => card.__typename === 'CardMultiShop');
}

const findMultiShopCard = (index: number) => async (client: ApolloClient) => {
  const card = (await findMultiShopCards(client))[index];
  if (!card) throw new Error('There is no such card');
  return card;
};

export const cardRows = [
  row({
    operation: 'createCardForBeneficiary',
    person: 'camille',
    creates: true,
    send: (client, isChanged) =>
      orderMealCard(client, {
        beneficiaryId: 'camille',
        addressId: isChanged ? 'address-camille' : 'office-org-brindille',
      }),
  }),
  row({
    operation: 'Mutation',
    person: 'camille',
    prepare: findMealCard,
    send: (client, _isChanged, card) => switchLock(client, { beneficiaryId, card }),
  }),
  row({
    operation: 'Mutation',
    person: 'camille',
    prepare: findMealCard,
    send: (client, _isChanged, card) => switchContactless(client, { beneficiaryId, card }),
  }),
  row({
    operation: 'BlockCustomerCard',
    person: 'camille',
    prepare: findMealCard,
    send: (client, _isChanged, { id }) =>
      blockCard(client, {
        beneficiaryId,
        cardId: id,
        cardBlockingReason: CardBlockingReason.Stolen,
      }),
  }),
  row({
    operation: 'ActivateCustomerCard',
    person: 'camille',
    prepare: (client, command) => {
      command('meal-cards', { person: 'camille', statuses: ['INACTIVE'] });
      return findMealCard(client);
    },
    send: (client, _isChanged, { id }) =>
      activateFoodCard(client, { beneficiaryId, cardId: id, code: '123451001' }),
  }),
  row({
    operation: 'UnblockPin',
    person: 'camille',
    prepare: (client, command) => {
      for (const pin of ['0', '0', '0']) command('pay-lunch', { person: 'camille', euros: 5, pin });
      return findMealCard(client);
    },
    send: (client, _isChanged, { id }) => unblockPin(client, { beneficiaryId, cardId: id }),
  }),
  row({
    operation: 'cancelMultiShopCard',
    person: 'camille',
    prepare: findMultiShopCard(0),
    send: (client, _isChanged, card) => stopMultiShopCard(client, card),
  }),
  row({
    operation: 'activateMultiShopCard',
    person: 'camille',
    prepare: async (client, command) => {
      const card = await findMultiShopCard(1)(client);
      const printed = command('ship-card', { person: 'camille', cardId: card.id });
      const { publicToken, last4 } = printed as { publicToken: string; last4: string };
      return { card, token: publicToken, lastDigits: last4 };
    },
    send: (client, _isChanged, printed) => activateMultiShopCard(client, printed),
  }),
  row({
    operation: 'UnlockPinMultiShopsCard',
    person: 'camille',
    isUnverifiable: true,
    prepare: findMultiShopCard(2),
    send: (client, _isChanged, card) => unlockMultiShopCard(client, card),
  }),
  row({
    operation: 'updateMultiShopsCardPhoneNumber',
    person: 'camille',
    prepare: findMultiShopCard(2),
    send: (client, _isChanged, card) =>
      saveCardPhone(client, { card, phoneNumber: '+33600000001' }),
  }),
  row({
    operation: 'switchConsumedCard',
    person: 'camille',
    prepare: findMultiShopCard(2),
    send: (client, _isChanged, card) => switchConsumedCard(client, { card, consumed: true }),
  }),
];
