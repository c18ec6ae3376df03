import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';

import { resetUserRecords } from '@/core/records';
import type { TopUpInformations } from '@/data/mealCard';
import { paymentSheet } from '@/platform/paymentSheet';
import { plainStore } from '@/platform/plainStore';
import { renderScreen, type Answer } from '@/shared/testing';

import { TopUpStackNavigator } from './TopUpStackNavigator';
import { chooseScreen } from './topUpStack';

const card = { token: 'visa', lastDigitCard: '#### 4242' };
const stateOf = (status?: string, cards: object[] = []) => ({
  tokenizedCards: cards,
  topupStatusEnum: { status },
  unpaidAmount: { value: '12.5', currency: 'EUR' },
});
const secrets = {
  clientSecret: 'pi_7_secret_hidden',
  customer: 'c',
  ephemeralKey: 'e',
  publishableKey: 'p',
};
const pay = 'RegularizeNotPaidTransactionsTopUp';
const confirm = 'RegularizeTokenizedCards';

let state: object;
let present: jest.SpyInstance;

const open = (answers: Record<string, Answer> = {}) =>
  renderScreen(<TopUpStackNavigator />, {
    answers: {
      getCurrentUser: { authenticatedUser: { id: 'lea' } },
      informationsTopUp: () => (state instanceof Error ? state : { informationsTopUp: state }),
      [pay]: { regularizeNotPaidTransactionsTopUp: secrets },
      PaymentSheet: { paymentSheet: secrets },
      ...answers,
    },
  });

const press = async (text: string) => userEvent.press(await screen.findByText(text));

beforeEach(async () => {
  present = jest.spyOn(paymentSheet, 'present').mockResolvedValue(true);
  await plainStore.clear();
  resetUserRecords();
});

test.each([
  ['INACTIVATED', [card], 'RegularizePaymentTopUpScreen'],
  ['ACTIVATED', [], 'TopUpScreen'],
  ['DEACTIVATED', [card], 'TopUpScreen'],
  ['DEACTIVATED', [], 'OnBoardingTopUpScreen'],
  [undefined, [], 'OnBoardingTopUpScreen'],
])('%s with the cards %j opens %s', (status, cards, name) => {
  expect(chooseScreen(stateOf(status, cards) as TopUpInformations)).toBe(name);
});

test('a state that cannot be read offers another try, not another bank card', async () => {
  state = new Error('No connection');
  await open();
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Link my bank card')).toBeNull();

  state = stateOf('ACTIVATED', [card]);
  await userEvent.press(retry);
  expect(await screen.findByText('•••• •••• •••• 4242')).toBeOnTheScreen();
});

test('a payment is taken once; until it is confirmed only that is repeated, also after a restart', async () => {
  state = stateOf('INACTIVATED', [card]);
  let answer: object = new GraphQLError('no');
  const { sent, client } = await open({ [confirm]: () => answer });
  await press('Pay');
  expect(await screen.findByText('An error has occurred.')).toBeOnTheScreen();
  expect(JSON.stringify([client.extract(), await plainStore.getAll()])).not.toContain('hidden');

  resetUserRecords();
  answer = { regularizeTokenizedCards: true };
  state = stateOf('ACTIVATED', [card]);
  await press('Pay');
  expect(await screen.findByText('Associated card')).toBeOnTheScreen();
  expect([sent(pay).length, sent(confirm).length, present.mock.calls.length]).toEqual([1, 2, 1]);
  expect(await plainStore.getAll()).toEqual([]);
  expect(console).toHaveWarned('Not done');
});

test('a closed sheet pays nothing, and says so', async () => {
  state = stateOf('INACTIVATED');
  present.mockResolvedValue(false);
  const { sent } = await open();
  await press('Pay');
  expect(await screen.findByText('An error has occurred.')).toBeOnTheScreen();
  expect(sent(confirm)).toEqual([]);
  expect(console).toHaveWarned('Not done');
});

test.each([
  ['refused', () => present.mockRejectedValue(new Error('Declined.')), true, /occurred. Declined/],
  ['not linked', () => undefined, false, 'An error has occurred.'],
  ['linked', () => undefined, true, /successfully activated/],
])('a bank card that is %s is told as such', async (end, prepare, createTokenizedCard, text) => {
  state = stateOf('DEACTIVATED');
  prepare();
  await open({ createTokenizedCard: { createTokenizedCard } });
  await press('Link my bank card');
  expect(await screen.findByText(text)).toBeOnTheScreen();
  if (end !== 'linked') expect(console).toHaveWarned('Not done');
});

test('closing the sheet of a new bank card is no failure', async () => {
  state = stateOf('DEACTIVATED');
  present.mockResolvedValue(false);
  await open();
  await press('Link my bank card');
  await waitFor(() => expect(present).toHaveBeenCalled());
  expect(screen.queryByText(/An error/)).toBeNull();
});

test('a bank card that could not be taken away can be tried again', async () => {
  state = stateOf('ACTIVATED', [card]);
  let deleteTokenizedCards = false;
  const { sent } = await open({ deleteTokenizedCards: () => ({ deleteTokenizedCards }) });
  await press('Associated card');
  await press('Confirm');
  deleteTokenizedCards = true;
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Associated card')).toBeNull());
  expect(sent('deleteTokenizedCards')).toHaveLength(2);
  expect(console).toHaveWarned('Not done');
});
