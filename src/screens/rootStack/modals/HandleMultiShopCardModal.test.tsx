import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { HandleMultiShopCardModalName, type RootStackParams } from '@/shared/routes';
import { BottomSnackbarManager } from '@qirv-uikit';
import { ThemeProvider } from '@tivra-uikit';

import { HandleMultiShopCardModal } from './HandleMultiShopCardModal';

let mockUser: { id: string } | null;
jest.mock('@/core/gateway', () => ({
  useCustomQuery: () => ({ data: { authenticatedUser: mockUser } }),
}));

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

type Answer = { code: string; message: string } | null;
let sent: unknown[];

async function confirm(answer: Answer | Error) {
  sent = [];
  const gateway = new ApolloLink(
    ({ operationName, variables }) =>
      new Observable((observer) => {
        if (operationName !== 'cancelMultiShopCard') return observer.complete();
        sent.push(variables);
        if (answer instanceof Error) return observer.error(answer);
        observer.next({ data: { cancelCardMultiShop: answer } });
        observer.complete();
      }),
  );
  const client = new ApolloClient({ link: gateway, cache: new InMemoryCache() });
  const Stack = createNativeStackNavigator<RootStackParams>();
  await render(
    <ThemeProvider>
      <ApolloProvider client={client}>
        <BottomSnackbarManager>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen
                name="HandleMultiShopCardModal"
                component={HandleMultiShopCardModal}
                initialParams={{
                  modalName: HandleMultiShopCardModalName.CancelMultiShopCard,
                  title: '',
                  content: 'Really?',
                  secondaryContent: '',
                  primaryLabel: 'Yes',
                  secondaryLabel: 'No',
                  data: { id: '7' },
                }}
              />
              <Stack.Screen name="MyPurchases">{() => <Text>Orders</Text>}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </BottomSnackbarManager>
      </ApolloProvider>
    </ThemeProvider>,
  );
  await userEvent.press(screen.getByText('Yes'));
}

test.each([
  ['done', null, /has been cancelled/],
  ['refused', { __typename: 'GiftError', code: 'SENT', message: 'Too late' }, /error/],
  ['lost on its way', new Error('No connection'), /error/],
])('a cancellation that is %s is told as such, above the orders', async (_end, answer, text) => {
  mockUser = { id: 'me' };
  await confirm(answer);
  await waitFor(() => expect(screen.getByText('Orders')).toBeOnTheScreen());
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(sent).toEqual([{ cardId: 7, userId: 'me' }]);
});

test('nothing is sent for somebody unknown', async () => {
  mockUser = null;
  await confirm(null);
  expect(sent).toEqual([]);
  expect(screen.getByText('Really?')).toBeOnTheScreen();
});
