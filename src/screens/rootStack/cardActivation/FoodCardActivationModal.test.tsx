import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';

import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';
import { renderScreen, type MockResponse } from '@/shared/testing';

import { CardActivationStackContext } from './CardActivationStackContext';
import { FoodCardActivationModal } from './FoodCardActivationModal';

const setPin = jest.fn();
const activate = 'ActivateCustomerCard';

async function enterCode(responses: Record<string, MockResponse>) {
  const rendered = await renderScreen(
    <CardActivationStackContext
      value={{ pin: '', setPin, isFromScan: false, setIsFromScan: jest.fn() }}
    >
      <FoodCardActivationModal />
    </CardActivationStackContext>,
    {
      params: {
        cardId: 'card',
        cardType: PhysicalCardType.Food,
        cardShowPinFlow: CardShowPinFlow.Food_Activate_Card,
      },
      responses: {
        getCurrentUser: { authenticatedUser: { id: 'lea' } },
        foodCustomerCards: { foodCustomerCards: { items: [] } },
        [activate]: { activateCustomerCard: [{ id: 'card', status: 'ACTIVE' }] },
        PinCode: { pinCode: { pin: '4821' } },
        ...responses,
      },
    },
  );
  await userEvent.type(await screen.findByLabelText('9-digit code'), '123456789');
  await userEvent.press(screen.getByText('Activate'));
  return rendered;
}

afterEach(() => jest.clearAllMocks());

const [badRequest, cardMismatch, internalError] = [
  'BAD_REQUEST',
  'CARD_NUMBER_MISMATCH',
  'INTERNAL',
].map((code) => new GraphQLError('no', { extensions: { code } })) as [
  MockResponse,
  MockResponse,
  MockResponse,
];

test.each([
  ['a refused code', { [activate]: badRequest }, 'The code entered is invalid.'],
  ['a card number mismatch', { PinCode: cardMismatch }, 'The code entered is invalid.'],
  ['a card that stays inactive', { [activate]: { activateCustomerCard: [] } }, /invalid/],
  ['no PIN', { PinCode: { pinCode: null } }, /invalid/],
  ['a gateway failure', { [activate]: internalError }, 'An error has occurred.'],
  ['no network', { PinCode: new Error('No connection') }, 'An error has occurred.'],
])('shows the error for %s', async (_case, responses, message) => {
  await enterCode(responses);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(setPin).not.toHaveBeenCalled();
  expect(console).toHaveWarned('Not done');
});

test('retries only the PIN after a successful activation and does not cache it', async () => {
  let pin: object = new Error('No connection');
  const { sent, client } = await enterCode({ PinCode: () => pin });
  await screen.findByText('An error has occurred.');

  pin = { pinCode: { pin: '4821' } };
  await userEvent.press(screen.getByText('Activate'));
  await waitFor(() => expect(setPin).toHaveBeenCalledWith('4821'));
  expect(sent(activate)).toHaveLength(1);
  expect(JSON.stringify(client.extract())).not.toContain('4821');
  expect(console).toHaveWarned('Not done');
});

test('names the card that was activated instead and shows no PIN', async () => {
  let cards: object[] = [{ id: 'other', status: 'ACTIVE', hashedCode: '5391********1002' }];
  const { sent } = await enterCode({ [activate]: () => ({ activateCustomerCard: cards }) });
  expect(await screen.findByText(/another of your cards.*•••• 1002/)).toBeOnTheScreen();
  expect(sent('PinCode')).toEqual([]);

  cards = [{ id: 'card', status: 'ACTIVE' }];
  await userEvent.press(screen.getByText('Activate'));
  await waitFor(() => expect(setPin).toHaveBeenCalledWith('4821'));
  expect(sent(activate)).toHaveLength(2);
  // The earlier error must not cover the PIN.
  expect(screen.queryByText(/another of your cards/)).toBeNull();
  expect(console).toHaveWarned('Not done');
});
