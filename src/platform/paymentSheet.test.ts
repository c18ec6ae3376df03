import { presentPaymentSheet } from '@stripe/stripe-react-native';

import { foreground } from '@/platform/foreground';

import { paymentSheet } from './paymentSheet.native';

jest.mock('@/platform/connectedServices', () => ({ isServiceConfigured: () => true }));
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
  ['the service says', { ...refusal, type: 'card_error' }, 'Carte refusée.'],
  ['Android’s library says by itself', { ...refusal, localizedMessage: 'IOException' }, ''],
])('people read what %s, or nothing', async (_who, error, text) => {
  jest.mocked(presentPaymentSheet).mockResolvedValue({ error } as never);
  const refused = expect(paymentSheet.present()).rejects.toThrow(new Error(text));
  await jest.advanceTimersByTimeAsync(400);
  await refused;
});

test('a sheet that has gone without an answer is not waited for', async () => {
  jest.mocked(presentPaymentSheet).mockReturnValue(new Promise(() => {}));
  const refused = expect(paymentSheet.present()).rejects.toThrow(new Error(''));
  const [tell] = jest.mocked(foreground.subscribe).mock.lastCall ?? [];
  tell?.('active');
  await jest.advanceTimersByTimeAsync(3000);
  await refused;
});
