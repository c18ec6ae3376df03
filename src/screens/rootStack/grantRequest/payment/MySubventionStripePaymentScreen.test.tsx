import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { config } from '@/core/config';
import { requestPayments } from '@/data/grants';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView.types';
import { renderScreen } from '@/shared/testing';

import { MySubventionStripePaymentScreen } from './MySubventionStripePaymentScreen';

jest.mock('@/platform/WebView', () => ({ WebView: jest.fn(() => null) }));

const paymentUrl = 'https://bank.example/pay/7';

const readPage = (): WebViewProps => {
  const call = jest.mocked(WebView).mock.lastCall;
  if (!call) throw new Error('There is no page');
  return call[0];
};

async function open(status: string) {
  return renderScreen(<MySubventionStripePaymentScreen />, {
    params: { paymentUrl, requestId: 'two', situationId: 'cinema', organizationId: 'bakery' },
    responses: { readOrder: { organization: { id: 'bakery', order: { id: '7', status } } } },
  });
}

test.each([
  ['PAID', 'SUCCESS'],
  ['CANCELED', 'STRIPE_ERROR'],
])('an order that is %s ends with %s', async (status, modalToShow) => {
  const { opened } = await open(status);
  const address = `https://${config.payment.webDomain}/process/7`;
  await act(async () => expect(readPage().mayOpen(address, true)).toBe(false));
  const params = { situationId: 'cinema', organizationId: 'bakery', modalToShow };
  await waitFor(() => expect(opened()).toMatchObject([{ name: 'MySubventionsDetail', params }]));
  expect(await requestPayments.read('two')).toEqual({});
});

test('shows a payment as being checked if still pending after a minute', async () => {
  jest.useFakeTimers();
  const { opened } = await open('PENDING');
  await act(
    async () => void readPage().mayOpen(`https://${config.payment.webDomain}/process/7`, true),
  );
  await act(() => jest.advanceTimersByTimeAsync(62_000));
  jest.useRealTimers();
  expect(opened()).toMatchObject([{ name: 'MySubventionsDetail' }]);
  expect(screen.getByText('Your payment is being checked.')).toBeOnTheScreen();
  expect(await requestPayments.read('two')).toMatchObject({ orderId: '7' });
});

test('offers a retry and a way back to the grant if the page fails to load', async () => {
  const { opened } = await open('PENDING');
  await act(async () => readPage().onError());
  jest.mocked(WebView).mockClear();
  await fireEvent.press(await screen.findByText('Try again'));
  expect(readPage().url).toBe(paymentUrl);

  await act(async () => readPage().onError());
  await fireEvent.press(screen.getByTestId('tivra-component-close-button'));
  expect(opened()).toMatchObject([{ name: 'MySubventionsDetail' }]);
});
