import { act, screen } from '@testing-library/react-native';

import { setAppFeatures } from '@/core/state';
import { renderScreen } from '@/shared/testing';

import { PurchasesTabItem } from './PurchasesTabItem';

test('shows a connection error instead of a stale empty list', async () => {
  const purchasedCards = { items: [], totalItems: 0, index: 0 };
  let response: object = { authenticatedUser: { id: 'lea', purchasedCards } };
  await renderScreen(<PurchasesTabItem routeKey="tabActive" />, {
    responses: { purchasedCards: () => response },
  });
  await screen.findByText("It's a bit empty here...");

  response = new Error('No connection');
  await act(async () => setAppFeatures({ isOffline: true }));
  await screen.findByText('Internet connection problem');
  expect(screen.queryByText("It's a bit empty here...")).toBeNull();
});
