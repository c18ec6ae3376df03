import { act, fireEvent, screen } from '@testing-library/react-native';

import { setOfferWallInfos, type OfferWallHandlerInfos } from '@/data/shops';
import { renderScreen } from '@/shared/testing';

import { OfferWallSearchScreen } from './OfferWallSearchScreen';

const wallet = {
  endowment: { id: 1, wallet: { id: 1 } },
  shops: [{ shop: { id: 7, name: 'Choco Lubie' } }],
  shopSuggestions: [{ id: 7 }],
} as unknown as Partial<OfferWallHandlerInfos>;

test.each([
  ['opens a pressed shop', false],
  ['opens no shop if the user goes back', true],
])('%s', async (_what, goesBack) => {
  jest.useFakeTimers();
  setOfferWallInfos(wallet);
  const { opened } = await renderScreen(<OfferWallSearchScreen />);
  await fireEvent.press(screen.getByText('Choco Lubie'));
  if (goesBack) await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(opened().length).toBe(goesBack ? 0 : 1);
});
