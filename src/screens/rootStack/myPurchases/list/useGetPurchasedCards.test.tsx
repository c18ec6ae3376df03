import { act, waitFor } from '@testing-library/react-native';

import { renderScreenHook } from '@/shared/testing';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { hasMoreCards } from './cardPages';
import { useGetPurchasedCards } from './useGetPurchasedCards';

let cards: number[];
let isOffline: boolean;
/** Ids of the cards that the archive leaves out. */
let multiShopCards: number[];

const makeCard = (id: number) => ({
  __typename: 'StandardCard',
  id,
  type: multiShopCards.includes(id) ? 'MULTI' : 'CODE',
});

type Page = { pageIndex: number; pageSize: number };

function getPage({ request }: { request?: Page }) {
  const { pageIndex = 0, pageSize = 0 } = request ?? {};
  if (isOffline) return new Error('No connection');
  const start = pageIndex * pageSize;
  const items = cards.slice(start, start + pageSize).map(makeCard);
  const purchasedCards = { items, totalItems: cards.length, index: pageIndex };
  return { authenticatedUser: { id: 'me', purchasedCards } };
}

async function openTab(tabKey: PurchasesTabKey = 'tabActive') {
  const { result } = await renderScreenHook(() => useGetPurchasedCards(tabKey), {
    responses: { purchasedCards: getPage },
  });
  await waitFor(() => expect(result.current.loading).toBe(false));
  return {
    list: () => result.current.list ?? {},
    /** Apollo notifies its observers asynchronously. */
    expectIds: (ids: number[]) =>
      waitFor(() =>
        expect(result.current.list?.items?.map((card) => Number(card?.id))).toEqual(ids),
      ),
    refresh: () => act(async () => result.current.refetchQuery()),
    reachEnd: () => act(async () => result.current.apiFetchMore()),
  };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, index) => from - index);

beforeEach(() => {
  cards = numbers(30, 1);
  isOffline = false;
  multiShopCards = [];
});

test('loads every card, even if new ones shift the others to later pages', async () => {
  const tab = await openTab();
  await tab.reachEnd();
  await tab.expectIds(numbers(30, 15));

  cards = numbers(33, 1);
  await tab.refresh();
  for (let pages = 0; pages < 5 && hasMoreCards(tab.list()); pages += 1) await tab.reachEnd();
  await tab.expectIds(numbers(33, 1));
});

test('a refresh keeps all loaded pages, without the removed cards', async () => {
  const tab = await openTab();
  await tab.reachEnd();
  cards = cards.filter((id) => id !== 20);
  await tab.refresh();
  await tab.expectIds(numbers(30, 14).filter((id) => id !== 20));
});

test('retries a failed page the next time', async () => {
  const tab = await openTab();
  isOffline = true;
  await tab.reachEnd();
  await tab.expectIds(numbers(30, 23));
  isOffline = false;
  await tab.reachEnd();
  await tab.expectIds(numbers(30, 15));
  expect(console).toHaveWarned('More purchased cards could not be loaded');
});

test('continues after a page without rows for the tab', async () => {
  multiShopCards = numbers(22, 15);
  const tab = await openTab('tabArchive');
  await tab.reachEnd();
  await tab.expectIds(numbers(30, 7));
});
