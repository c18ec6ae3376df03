import { act, screen, userEvent } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';

import { setAppFeatures, updateNow } from '@/core/state';
import { renderScreen, type MockResponse } from '@/shared/testing';

import { FoodHome } from './FoodHome';

const euros = (value: string) => ({ value, currency: 'EUR' });
const balance = {
  shareDailyBalanceValue: euros('25'),
  totalDailyBalanceValue: euros('12.5'),
  totalBalanceValue: euros('171'),
};
const lunch = { amount: -8, total: 12.5, topupAmount: 4.5, status: 'ACCEPTED', hashedCode: '5391' };

const showHome = (responses: Record<string, MockResponse> = {}) =>
  renderScreen(<FoodHome />, {
    responses: {
      getCurrentUser: { authenticatedUser: { id: 'lea' } },
      foodBalance: { foodBalance: balance },
      getTransactions: { foodTransactions: { items: [] } },
      foodCustomerCards: { foodCustomerCards: { items: [] } },
      ...responses,
    },
  });

const returnToForeground = async () => {
  await act(async () => setAppFeatures({ appState: 'background' }));
  await act(async () => {
    updateNow();
    setAppFeatures({ appState: 'active' });
  });
};

afterEach(() => jest.useRealTimers());

test('hides the daily balance if the card is unusable today', async () => {
  await showHome({
    foodBalance: {
      foodBalance: { ...balance, isNonWorkingDay: true, isRestrictedOnNonWorkingDays: true },
    },
  });
  expect(await screen.findByText('Unusable')).toBeOnTheScreen();
  expect(screen.queryByText(/12\.50/)).toBeNull();
  expect(screen.getByText('€171')).toBeOnTheScreen();
});

test('shows the last known balance offline, but not yesterday’s as today’s', async () => {
  let response: object = { foodBalance: balance };
  await showHome({ foodBalance: () => response });
  expect(await screen.findByText('€12.50')).toBeOnTheScreen();

  response = new Error('No connection');
  await returnToForeground();
  expect(screen.getByText('€12.50')).toBeOnTheScreen();
  expect(screen.getByText(/^Left at \d+:\d\d$/)).toBeOnTheScreen();

  jest.useFakeTimers({ now: Date.now() + 86_400_000, doNotFake: ['setTimeout', 'setInterval'] });
  await returnToForeground();
  expect(await screen.findByText('-')).toBeOnTheScreen();
  expect(screen.getByText('€171')).toBeOnTheScreen();

  response = { foodBalance: { ...balance, totalDailyBalanceValue: euros('25') } };
  await returnToForeground();
  expect(await screen.findByText('€25')).toBeOnTheScreen();
});

test('shows the five latest transactions and the details of a pressed one', async () => {
  const dates = [null, ...[3, 9, 1, 7, 5, 8].map((day) => `2026-03-0${day}T12:00`)];
  const items = dates.map((date, index) => ({ ...lunch, id: `${index}`, date, label: `${date}` }));
  await showHome({ getTransactions: { foodTransactions: { items } } });

  const rows = await screen.findAllByText(/^2026|^null/);
  expect(rows.map((row) => row.props.children)).toEqual(
    [9, 8, 7, 5, 3].map((day) => `2026-03-0${day}T12:00`),
  );
  await userEvent.press(screen.getByText('2026-03-09T12:00'));
  expect(await screen.findByText('Total Expense: €12.50')).toBeOnTheScreen();
});

test('leaves no stale row after a duplicate transaction', async () => {
  const list = (...ids: string[]) => {
    const items = ids.map((id) => ({ ...lunch, id, label: `Lunch ${id}` }));
    return { foodTransactions: { items } };
  };
  let response = list('1', '1', '2');
  await showHome({ getTransactions: () => response });
  expect(await screen.findAllByText(/^Lunch/)).toHaveLength(3);
  response = list('2', '3');
  await returnToForeground();
  await screen.findByText('Lunch 3');
  expect(screen.getAllByText(/^Lunch/)).toHaveLength(2);
});

test('shows the balance even if the transactions fail', async () => {
  let response: object = new Error('No connection');
  await showHome({ getTransactions: () => response });
  const retry = await screen.findByText('Try again');
  expect(screen.getByText('€12.50')).toBeOnTheScreen();

  const items = [{ ...lunch, id: '1', label: 'Nouille Bleue' }];
  response = { foodTransactions: { items } };
  await userEvent.press(retry);
  expect(await screen.findByText('Nouille Bleue')).toBeOnTheScreen();
});

test('retries PERMISSION_DENIED, but not forever', async () => {
  const denied = new GraphQLError('no', { extensions: { errorType: 'PERMISSION_DENIED' } });
  const { sent } = await showHome({ foodBalance: denied });
  expect(await screen.findByText('A technical problem has occurred')).toBeOnTheScreen();
  expect(sent('foodBalance')).toHaveLength(4);
});
