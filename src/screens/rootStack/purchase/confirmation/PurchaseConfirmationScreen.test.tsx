import { screen } from '@testing-library/react-native';

import { AsyncPurchaseContext, UpsellStatus, useAsyncPurchaseProvider } from '@/data/purchase';
import { makeOrder } from '@/data/purchase/fixtures';
import { renderScreen } from '@/shared/testing';

import { PurchaseConfirmationScreen } from './PurchaseConfirmationScreen';

function AtTheBank() {
  const provider = useAsyncPurchaseProvider();
  return (
    <AsyncPurchaseContext value={{ ...provider, status: UpsellStatus.THREE_DS }}>
      <PurchaseConfirmationScreen />
    </AsyncPurchaseContext>
  );
}

test('lets the user leave if the URL of the bank’s page is unknown', async () => {
  await renderScreen(<AtTheBank />, { params: makeOrder() });
  expect(await screen.findByText(/^We do not know yet/)).toBeOnTheScreen();
  expect(screen.getByText('Got it')).toBeOnTheScreen();
});
