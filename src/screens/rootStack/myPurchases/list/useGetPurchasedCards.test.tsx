import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';

import { initGraphQLCache } from '@/core/gateway/initGraphQLCache';
import type { RootStackParams } from '@/shared/routes';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { hasMoreCards } from './cardPages';
import { useGetPurchasedCards } from './useGetPurchasedCards';

let cards: number[];
let isCut: boolean;
/** Those of the type that the archive leaves out. */
let multiShopCards: number[];

const describeCard = (id: number) => ({
  __typename: 'StandardCard',
  id: String(id),
  type: multiShopCards.includes(id) ? 'MULTI' : 'CODE',
  cancellationDate: null,
  consumptionDate: null,
  expirationDate: null,
  shop: {
    __typename: 'Shop',
    id: 1,
    name: 'Bakery',
    helpUrl: null,
    pictureOfferwallDesktopUrl: null,
    pictureBlockMobileUrl: null,
    voucherMobileAppEnabled: null,
    conditionAttributes: null,
    url: null,
    conditions: null,
  },
  price: { __typename: 'Money', currency: 'EUR', value: '10' },
  locationUrlDownloadable: null,
  partnership: null,
  codes: null,
  usages: null,
  shopLabel: null,
});

const gateway = new ApolloLink(
  ({ variables: { request } }) =>
    new Observable((observer) => {
      if (isCut) return observer.error(new Error('No connection'));
      const start = request.pageIndex * request.pageSize;
      const items = cards.slice(start, start + request.pageSize).map(describeCard);
      const purchasedCards = {
        __typename: 'PurchasedCardPage',
        items,
        totalItems: cards.length,
        index: request.pageIndex,
      };
      observer.next({
        data: { authenticatedUser: { __typename: 'AuthenticatedUser', id: 'me', purchasedCards } },
      });
      observer.complete();
    }),
);

const Stack = createNativeStackNavigator<RootStackParams>();

async function openTab(tabKey: PurchasesTabKey = 'tabActive') {
  const tab: { current?: ReturnType<typeof useGetPurchasedCards> } = {};
  function Tab() {
    tab.current = useGetPurchasedCards(tabKey);
    return null;
  }
  await render(
    <ApolloProvider client={new ApolloClient({ link: gateway, cache: initGraphQLCache() })}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="MyPurchases" component={Tab} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  await waitFor(() => expect(tab.current?.loading).toBe(false));
  return {
    list: () => tab.current?.list ?? {},
    ids: () => tab.current?.list?.items?.map((card) => Number(card?.id)),
    refresh: () => act(async () => tab.current?.refetchQuery()),
    reachEnd: () => act(async () => tab.current?.apiFetchMore()),
  };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, index) => from - index);

beforeEach(() => {
  cards = numbers(30, 1);
  isCut = false;
  multiShopCards = [];
  jest.spyOn(console, 'warn').mockImplementation();
});

test('every card comes into reach, also when new ones push the others to later pages', async () => {
  const tab = await openTab();
  await tab.reachEnd();
  expect(tab.ids()).toEqual(numbers(30, 15));

  cards = numbers(33, 1);
  await tab.refresh();
  for (let pages = 0; pages < 5 && hasMoreCards(tab.list()); pages += 1) await tab.reachEnd();
  expect(tab.ids()).toEqual(numbers(33, 1));
});

test('a page that does not come is asked again the next time', async () => {
  const tab = await openTab();
  isCut = true;
  await tab.reachEnd();
  expect(tab.ids()).toEqual(numbers(30, 23));
  isCut = false;
  await tab.reachEnd();
  expect(tab.ids()).toEqual(numbers(30, 15));
});

test('a page without a row for the tab does not end the list', async () => {
  multiShopCards = numbers(22, 15);
  const tab = await openTab('tabArchive');
  await tab.reachEnd();
  expect(tab.ids()).toEqual(numbers(30, 7));
});
