import { ApolloProvider } from '@apollo/client/react';
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { offerWallHandlerInfosVar, setOfferWallInfos } from '@/data/shops';
import { createMockClient } from '@/shared/testing';
import { ThemeProvider } from '@tivra-uikit';

import { OfferWallScreen } from './OfferWallScreen';
import type { EndowmentStackParams } from './routes';
import { useDisplayOfferWallShops } from './shops/useDisplayOfferWallShops';

function MockShopNames() {
  const { filteredShops } = useDisplayOfferWallShops();
  return <Text testID="shops">{filteredShops.map(({ shop }) => shop?.name).join()}</Text>;
}
jest.mock('./list/OfferWallList', () => ({
  LIST_ENTRANCE: 0,
  OfferWallList: () => MockShopNames(),
}));

type Call = {
  name: string;
  walletId?: number;
  answer: (authenticatedUser: object) => Promise<void>;
  fail: () => Promise<void>;
};

let calls: Call[] = [];

/** Every request waits here until the test answers it. */
const wait = (name: string) => (variables: { walletId?: number }) =>
  new Promise<object>((resolve) => {
    const settle = (answer: object) => act(async () => resolve(answer));
    calls.push({
      name,
      walletId: variables.walletId,
      answer: (user) => settle({ authenticatedUser: { id: 'me', ...user } }),
      fail: () => settle(new Error('No connection')),
    });
  });

async function asked(name: string, walletId?: number): Promise<Call> {
  return waitFor(() => {
    const index = calls.findIndex(
      (call) => call.name === name && (walletId === undefined || call.walletId === walletId),
    );
    const [call] = index < 0 ? [] : calls.splice(index, 1);
    if (!call) throw new Error(`No call to ${name} ${walletId ?? ''}`);
    return call;
  });
}

const endowment = (id: number) => ({
  __typename: 'Endowment',
  id,
  nextExpirationDate: null,
  remainingAmount: null,
  wallet: {
    __typename: 'Wallet',
    id,
    priority: 1,
    type: 'GIFT_CARD',
    disabledWhenNoBalance: false,
    distributionAvailable: true,
    acceptFunding: false,
    names: [],
    descriptions: [],
  },
});
const wallets = { firstName: 'Léa', endowments: [endowment(1), endowment(2)] };

const catalogue = (id: number, ...names: string[]) => ({
  endowmentDetail: {
    __typename: 'EndowmentDetail',
    id,
    categories: [],
    categorySuggestions: [],
    shopSuggestions: [],
    banners: [],
    sortings: [],
    filteredShops: {
      items: names.map((name, index) => ({ id: `${id}-${index}`, shop: { id: index + 1, name } })),
    },
  },
});
const grants = (id: number, ...names: string[]) => ({
  endowmentDetail: { id, grants: names.map((name) => ({ id: name })) },
});

const Stack = createNativeStackNavigator<EndowmentStackParams>();

async function open(id: string) {
  const navigation = createNavigationContainerRef<EndowmentStackParams>();
  const names = [CATALOGUE, GRANTS, WALLETS];
  const { client } = createMockClient(Object.fromEntries(names.map((name) => [name, wait(name)])));
  await render(
    <ThemeProvider>
      <ApolloProvider client={client}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="OfferWall" component={OfferWallScreen} initialParams={{ id }} />
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </ThemeProvider>,
  );
  return navigation;
}

const CATALOGUE = 'getAuthenticatedUserWallets';
const GRANTS = 'getAuthenticatedUserGrants';
const WALLETS = 'getCurrentUserEndowment';

beforeEach(() => {
  calls = [];
});

test('ignores a late response for the previous wallet', async () => {
  const navigation = await open('1');
  await (await asked(WALLETS)).answer(wallets);
  const late = await asked(CATALOGUE, 1);
  await act(async () => navigation.setParams({ id: '2' }));
  const current = await asked(CATALOGUE, 2);

  await late.answer(catalogue(1, 'Old shop'));
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await current.answer(catalogue(2, 'New shop'));
  await (await asked(GRANTS, 2)).answer(grants(2));
  expect(screen.getByTestId('shops')).toHaveTextContent('New shop');
});

test('stacked offer walls keep their own shops, grants and filters', async () => {
  const navigation = await open('1');
  await (await asked(WALLETS)).answer(wallets);
  await (await asked(CATALOGUE, 1)).answer(catalogue(1, 'Bakery'));
  await (await asked(GRANTS, 1)).answer(grants(1, 'bread'));
  const chosen = { filteredShopId: [1], searchKeyword: 'bak', recommendationFilter: {} };
  await act(async () => setOfferWallInfos(chosen));

  await act(async () => navigation.dispatch(StackActions.push('OfferWall', { id: '2' })));
  await (await asked(CATALOGUE, 2)).answer(catalogue(2, 'Cinema'));
  await (await asked(GRANTS, 2)).fail();
  expect(offerWallHandlerInfosVar()).toMatchObject({
    endowment: { id: 2 },
    shops: [{ shop: { name: 'Cinema' } }],
    grants: undefined,
    filteredShopId: [],
    searchKeyword: '',
  });

  await act(async () => navigation.goBack());
  expect(screen.getByTestId('shops')).toHaveTextContent('Bakery');
  expect(offerWallHandlerInfosVar()).toMatchObject({ ...chosen, grants: [{ id: 'bread' }] });
});

test('retries only once if the gateway returns another wallet', async () => {
  await open('1');
  await (await asked(WALLETS)).answer(wallets);
  await (await asked(CATALOGUE, 1)).answer(catalogue(2, 'Wrong shop'));
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await (await asked(CATALOGUE, 1)).answer(catalogue(2, 'Wrong shop'));
  expect(calls).toEqual([]);

  await userEvent.press(screen.getByText('Try again'));
  await (await asked(CATALOGUE, 1)).answer(catalogue(1, 'Bakery'));
  await (await asked(GRANTS, 1)).answer(grants(1));
  expect(screen.getByTestId('shops')).toHaveTextContent('Bakery');
});

test('offers a retry if the wallets fail to load', async () => {
  await open('1');
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await (await asked(WALLETS)).fail();
  await userEvent.press(screen.getByText('Try again'));
  await (await asked(WALLETS)).answer(wallets);
  await (await asked(CATALOGUE, 1)).answer(catalogue(1));
  await (await asked(GRANTS, 1)).answer(grants(1));
  expect(screen.getByTestId('tivra-generic-empty-state')).toBeOnTheScreen();
});
