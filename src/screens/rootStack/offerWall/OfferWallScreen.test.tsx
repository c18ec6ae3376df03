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
  LIST_ENTRANCE_TIME: 0,
  OfferWallList: () => MockShopNames(),
}));

type PendingRequest = {
  name: string;
  walletId?: number;
  respond: (authenticatedUser: object) => Promise<void>;
  fail: () => Promise<void>;
};

let pendingRequests: PendingRequest[] = [];

/** Keeps a request pending until the test responds to it. */
const holdRequest = (name: string) => (variables: { walletId?: number }) =>
  new Promise<object>((resolve) => {
    const settle = (response: object) => act(async () => resolve(response));
    pendingRequests.push({
      name,
      walletId: variables.walletId,
      respond: (user) => settle({ authenticatedUser: { id: 'me', ...user } }),
      fail: () => settle(new Error('No connection')),
    });
  });

async function takeRequest(name: string, walletId?: number): Promise<PendingRequest> {
  return waitFor(() => {
    const index = pendingRequests.findIndex(
      (request) =>
        request.name === name && (walletId === undefined || request.walletId === walletId),
    );
    const [request] = index < 0 ? [] : pendingRequests.splice(index, 1);
    if (!request) throw new Error(`No pending request: ${name} ${walletId ?? ''}`);
    return request;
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

async function openOfferWall(id: string) {
  const navigation = createNavigationContainerRef<EndowmentStackParams>();
  const names = [CATALOGUE, GRANTS, WALLETS];
  const { client } = createMockClient(
    Object.fromEntries(names.map((name) => [name, holdRequest(name)])),
  );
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
  pendingRequests = [];
});

test('ignores a late response for the previous wallet', async () => {
  const navigation = await openOfferWall('1');
  await (await takeRequest(WALLETS)).respond(wallets);
  const staleRequest = await takeRequest(CATALOGUE, 1);
  await act(async () => navigation.setParams({ id: '2' }));
  const currentRequest = await takeRequest(CATALOGUE, 2);

  await staleRequest.respond(catalogue(1, 'Old shop'));
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await currentRequest.respond(catalogue(2, 'New shop'));
  await (await takeRequest(GRANTS, 2)).respond(grants(2));
  expect(screen.getByTestId('shops')).toHaveTextContent('New shop');
});

test('stacked offer walls keep their own shops, grants and filters', async () => {
  const navigation = await openOfferWall('1');
  await (await takeRequest(WALLETS)).respond(wallets);
  await (await takeRequest(CATALOGUE, 1)).respond(catalogue(1, 'Bakery'));
  await (await takeRequest(GRANTS, 1)).respond(grants(1, 'bread'));
  const filters = { filteredShopId: [1], searchKeyword: 'bak', recommendationFilter: {} };
  await act(async () => setOfferWallInfos(filters));

  await act(async () => navigation.dispatch(StackActions.push('OfferWall', { id: '2' })));
  await (await takeRequest(CATALOGUE, 2)).respond(catalogue(2, 'Cinema'));
  await (await takeRequest(GRANTS, 2)).fail();
  expect(offerWallHandlerInfosVar()).toMatchObject({
    endowment: { id: 2 },
    shops: [{ shop: { name: 'Cinema' } }],
    grants: undefined,
    filteredShopId: [],
    searchKeyword: '',
  });

  await act(async () => navigation.goBack());
  expect(screen.getByTestId('shops')).toHaveTextContent('Bakery');
  expect(offerWallHandlerInfosVar()).toMatchObject({ ...filters, grants: [{ id: 'bread' }] });
});

test('retries only once if the gateway returns another wallet', async () => {
  await openOfferWall('1');
  await (await takeRequest(WALLETS)).respond(wallets);
  await (await takeRequest(CATALOGUE, 1)).respond(catalogue(2, 'Wrong shop'));
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await (await takeRequest(CATALOGUE, 1)).respond(catalogue(2, 'Wrong shop'));
  expect(pendingRequests).toEqual([]);

  await userEvent.press(screen.getByText('Try again'));
  await (await takeRequest(CATALOGUE, 1)).respond(catalogue(1, 'Bakery'));
  await (await takeRequest(GRANTS, 1)).respond(grants(1));
  expect(screen.getByTestId('shops')).toHaveTextContent('Bakery');
});

test('offers a retry if the wallets fail to load', async () => {
  await openOfferWall('1');
  expect(screen.getByTestId('tivra-offerWall-loading')).toBeOnTheScreen();
  await (await takeRequest(WALLETS)).fail();
  await userEvent.press(screen.getByText('Try again'));
  await (await takeRequest(WALLETS)).respond(wallets);
  await (await takeRequest(CATALOGUE, 1)).respond(catalogue(1));
  await (await takeRequest(GRANTS, 1)).respond(grants(1));
  expect(screen.getByTestId('tivra-generic-empty-state')).toBeOnTheScreen();
});
