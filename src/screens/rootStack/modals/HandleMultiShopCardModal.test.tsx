import { screen, userEvent } from '@testing-library/react-native';

import { HandleMultiShopCardModalName } from '@/shared/routes';
import { renderScreen, type MockResponse } from '@/shared/testing';

import { HandleMultiShopCardModal } from './HandleMultiShopCardModal';

async function confirm(response: MockResponse, user: object | null = { id: 'me' }) {
  const { opened, sent } = await renderScreen(<HandleMultiShopCardModal />, {
    params: {
      modalName: HandleMultiShopCardModalName.CancelMultiShopCard,
      content: 'Really?',
      primaryLabel: 'Yes',
      secondaryLabel: 'No',
      data: { id: '7' },
    },
    responses: {
      UserId: { authenticatedUser: user },
      cancelMultiShopCard: response,
      purchasedCards: { authenticatedUser: user },
    },
  });
  await userEvent.press(screen.getByText('Yes'));
  return { opened, sent: () => sent('cancelMultiShopCard') };
}

test.each([
  ['done', { cancelCardMultiShop: null }, /has been cancelled/],
  ['refused', { cancelCardMultiShop: { code: 'SENT', message: 'Too late' } }, /error/],
  ['unconfirmed', new Error('No connection'), /do not know yet/],
])('opens the orders and reports a cancellation that is %s', async (outcome, response, text) => {
  const { opened, sent } = await confirm(response);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(opened()).toEqual([expect.objectContaining({ name: 'MyPurchases' })]);
  expect(sent()).toEqual([{ cardId: 7, userId: 'me' }]);
  if (outcome !== 'done') expect(console).toHaveWarned('could not be cancelled');
});

test('sends nothing without a user', async () => {
  const { sent } = await confirm({}, null);
  expect(await screen.findByText(/error/)).toBeOnTheScreen();
  expect(sent()).toEqual([]);
  expect(console).toHaveWarned('could not be cancelled');
});
