import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets';

import { renderScreen } from '../testing';
import { ScreenBoundary } from './ScreenBoundary';

const user = (firstName: string) => ({ authenticatedUser: { id: 'me', firstName } });

/** Throws while rendering one particular user. */
function Wallets() {
  const { data } = useCustomQuery(CURRENT_USER_ENDOWMENTS, { fetchPolicy: 'cache-first' });
  const name = data?.authenticatedUser?.firstName;
  if (name === 'invalid') throw new Error('Unexpected name');
  return <Text>{name}</Text>;
}

test('refetches a cached response that the screen cannot render', async () => {
  const response = jest.fn().mockReturnValueOnce(user('invalid')).mockReturnValue(user('Ana'));
  await renderScreen(
    <ScreenBoundary>
      <Wallets />
    </ScreenBoundary>,
    { responses: { getCurrentUserEndowment: response } },
  );
  await userEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Ana')).toBeOnTheScreen();
  expect(console).toHaveWarned('Caught error');
});
