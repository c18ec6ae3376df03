import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { config } from '@/core/config';
import { requestPayments } from '@/data/grants';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView.types';
import { renderScreen } from '@/shared/testing';

import { MySubventionStripePaymentScreen } from './MySubventionStripePaymentScreen';

jest.mock('@/platform/WebView', () => ({ WebView: jest.fn(() => null) }));

const paymentUrl = 'https://bank.example/pay/7';
const orderUrl = `https://${config.payment.webDomain}/process/7`;

const getPageProps = (): WebViewProps => {
  const call = jest.mocked(WebView).mock.lastCall;
  if (!call) throw new Error('The payment page has not been rendered');
  return call[0];
};

async function openPayment(orderStatus: string) {
  return renderScreen(<MySubventionStripePaymentScreen />, {
    params: { paymentUrl, requestId: 'two', situationId: 'cinema', organizationId: 'bakery' },
    responses: {
      readOrder: { organization: { id: 'bakery', order: { id: '7', status: orderStatus } } },
    },
  });
}

test.each([
  ['PAID', 'SUCCESS'],
  ['CANCELED', 'STRIPE_ERROR'],
])('an order that is %s returns to the grant with %s', async (status, modalToShow) => {
  const { opened } = await openPayment(status);
  await act(async () => expect(getPageProps().shouldOpen(orderUrl, true)).toBe(false));
  const params = { situationId: 'cinema', organizationId: 'bakery', modalToShow };
  await waitFor(() => expect(opened()).toMatchObject([{ name: 'MySubventionsDetail', params }]));
  expect(await requestPayments.get('two')).toEqual({});
});

test('shows a payment as being checked if still pending after a minute', async () => {
  jest.useFakeTimers();
  const { opened } = await openPayment('PENDING');
  await act(async () => void getPageProps().shouldOpen(orderUrl, true));
  await act(() => jest.advanceTimersByTimeAsync(62_000));
  jest.useRealTimers();
  expect(opened()).toMatchObject([{ name: 'MySubventionsDetail' }]);
  expect(screen.getByText('Your payment is being checked.')).toBeOnTheScreen();
  expect(await requestPayments.get('two')).toMatchObject({ orderId: '7' });
});

test('offers a retry and a way back to the grant if the page fails to load', async () => {
  const { opened } = await openPayment('PENDING');
  await act(async () => getPageProps().onError());
  jest.mocked(WebView).mockClear();
  await fireEvent.press(await screen.findByText('Try again'));
  expect(getPageProps().url).toBe(paymentUrl);

  await act(async () => getPageProps().onError());
  await fireEvent.press(screen.getByTestId('tivra-component-close-button'));
  expect(opened()).toMatchObject([{ name: 'MySubventionsDetail' }]);
});
