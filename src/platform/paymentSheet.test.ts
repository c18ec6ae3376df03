import { presentPaymentSheet } from '@stripe/stripe-react-native';

import { foreground } from '@/platform/foreground';

import { paymentSheet } from './paymentSheet.native';

jest.mock('@/platform/connectedServices', () => ({ isServiceConnected: () => true }));
jest.mock('@/platform/foreground', () => ({ foreground: { subscribe: jest.fn(() => () => {}) } }));
jest.mock('@/platform/incomingLinks', () => ({ incomingLinks: { subscribe: () => () => {} } }));
jest.mock('@/platform/system', () => ({ system: { os: 'android' } }));
jest.mock('@stripe/stripe-react-native', () => ({
  PaymentSheetError: { Canceled: 'Canceled', Failed: 'Failed' },
  presentPaymentSheet: jest.fn(),
}));

const refusal = { code: 'Failed', message: 'card_declined', localizedMessage: 'Carte refusée.' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['shows the payment service’s message', { ...refusal, type: 'card_error' }, 'Carte refusée.'],
  [
    'hides an internal message of the Android library',
    { ...refusal, localizedMessage: 'IOException' },
    '',
  ],
])('%s', async (_title, error, text) => {
  jest.mocked(presentPaymentSheet).mockResolvedValue({ error } as never);
  const rejection = expect(paymentSheet.present()).rejects.toThrow(new Error(text));
  await jest.advanceTimersByTimeAsync(400);
  await rejection;
});

test('stops waiting for a sheet that closed without a result', async () => {
  jest.mocked(presentPaymentSheet).mockReturnValue(new Promise(() => {}));
  const rejection = expect(paymentSheet.present()).rejects.toThrow(new Error(''));
  const [listener] = jest.mocked(foreground.subscribe).mock.lastCall ?? [];
  listener?.('active');
  await jest.advanceTimersByTimeAsync(3000);
  await rejection;
});
