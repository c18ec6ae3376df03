import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { OpenIdConnectTools } from '@/core/session';
import { purchaseHandlerInfosVar } from '@/data/purchase';
import { makeOrder } from '@/data/purchase/fixtures';

import { payByCard } from './payByCard';

const order = makeOrder({ upsellAmount: { value: '10', currency: 'EUR' } });
const card = { pan: '4970100000000154', expiryMonth: '12', expiryYear: '29', cvv: '123' };

const tokenize = jest.fn();
const query = jest.fn();
const mutate = jest.fn();
const client = { query, mutate };

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  globalThis.fetch = tokenize;
  tokenize.mockResolvedValue({ ok: true, json: async () => ({ token: 'tok' }) });
  query.mockResolvedValue({ data: { giftConfiguration: { checkoutPublicKey: 'key' } } });
  mutate.mockResolvedValue({ data: { beneficiaryPayment: { paid: true } } });
  purchaseHandlerInfosVar({ creditCardData: { ...card, saveCard: true } });
});

const sentRequest = () => mutate.mock.calls[0]?.[0].variables.request;

test('tokenizes a new card once the key has loaded, then discards it', async () => {
  let resolveKey = (_response: object) => {};
  query.mockReturnValue(new Promise((resolve) => (resolveKey = resolve)));
  const payment = payByCard(client, order);
  await Promise.resolve();
  expect(tokenize).not.toHaveBeenCalled();

  mutate.mockImplementation(async () => {
    expect(purchaseHandlerInfosVar().creditCardData).toBeUndefined();
    return { data: { beneficiaryPayment: { hostedPaymentUrl: 'https://bank', paid: true } } };
  });
  resolveKey({ data: { giftConfiguration: { checkoutPublicKey: 'key' } } });
  expect(await payment).toEqual({ type: 'confirmationRequired', redirectionUrl: 'https://bank' });
  expect(tokenize.mock.calls[0]?.[1].headers.Authorization).toBe('key');
  expect(sentRequest()).toMatchObject({ token: 'tok', saveCreditCard: true });
  expect(JSON.stringify(sentRequest())).not.toContain(card.pan);
});

test('does not tokenize a saved card', async () => {
  expect(await payByCard(client, { ...order, creditCardId: 7 })).toEqual({ type: 'paid' });
  expect(tokenize).not.toHaveBeenCalled();
  expect(sentRequest()).toMatchObject({ creditCardId: 7, saveCreditCard: false });
});

test('does not pay if the tokenizer rejects the card', async () => {
  tokenize.mockResolvedValue({ ok: false, status: 422 });
  expect(await payByCard(client, order)).toEqual({ type: 'refused', status: 'FAILED_PAYMENT' });
  expect(mutate).not.toHaveBeenCalled();
  expect(purchaseHandlerInfosVar().creditCardData).toBeUndefined();
  expect(console).toHaveWarned('The bank card was not tokenized');
});

test('does not pay if the token is too late', async () => {
  let resolveToken = (_response: object) => {};
  tokenize.mockReturnValue(new Promise((resolve) => (resolveToken = resolve)));
  const payment = payByCard(client, order);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await payment).toEqual({ type: 'refused', status: 'FAILED_PAYMENT' });
  resolveToken({ ok: true, json: async () => ({ token: 'tok' }) });
  await jest.runAllTimersAsync();
  expect(mutate).not.toHaveBeenCalled();
  expect(console).toHaveWarned('The bank card was not tokenized');
});

test('does not pay if the phone slept until the next day', async () => {
  tokenize.mockImplementation(async () => {
    jest.setSystemTime(Date.now() + 86_400_000);
    return { ok: true, json: async () => ({ token: 'tok' }) };
  });
  expect(await payByCard(client, order)).toEqual({ type: 'refused', status: 'FAILED_PAYMENT' });
  expect(mutate).not.toHaveBeenCalled();
  expect(console).toHaveWarned('The bank card was not tokenized');
});

test('does not pay if another user signs in during tokenization', async () => {
  tokenize.mockImplementation(async () => {
    OpenIdConnectTools.getInstance().session += 1;
    return { ok: true, json: async () => ({ token: 'tok' }) };
  });
  expect(await payByCard(client, order)).toEqual({ type: 'refused', status: 'FAILED_PAYMENT' });
  expect(mutate).not.toHaveBeenCalled();
  expect(console).toHaveWarned('The bank card was not tokenized');
});

test('aborts a hanging payment and reports an unclear result', async () => {
  mutate.mockReturnValue(new Promise(() => {}));
  const payment = payByCard(client, { ...order, creditCardId: 7 });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await payment).toMatchObject({ type: 'unclear' });
  expect(mutate.mock.calls[0]?.[0].context.fetchOptions.signal.aborted).toBe(true);
  expect(console).toHaveWarned('The outcome of the payment is unclear');
});

const refusal = (...codes: number[]) =>
  new CombinedGraphQLErrors({
    errors: codes.map((code) => ({ message: 'No', extensions: { debugInfo: { code } } })),
  });

const page = { hostedPaymentUrl: 'https://bank' };
const unclear = { type: 'unclear', failure: 'FAILED_PAYMENT' };

/** The bank may have charged the card anyway: a refusal counts only if the order is unknown. */
test.each([
  [{ error: refusal(17002) }, 'UNKNOWN', { type: 'refused', status: 'FUND_UNAVAILABLE' }],
  [{ error: refusal(17005) }, 'UNKNOWN', { type: 'refused', status: 'FAILED_ALREADY_BAG' }],
  [{ error: refusal(17005) }, 'PENDING', unclear],
  [{ error: refusal(1, 17002) }, 'UNKNOWN', unclear],
  [{ error: new TypeError('Failed to fetch') }, 'UNKNOWN', { ...unclear, isResponseLost: true }],
  [{ data: null }, 'UNKNOWN', unclear],
  [{ data: { beneficiaryPayment: { paid: false } } }, 'FAILURE', unclear],
  [
    { data: { beneficiaryPayment: page }, error: refusal(1) },
    'PENDING',
    { type: 'confirmationRequired', redirectionUrl: page.hostedPaymentUrl },
  ],
])('%j, order status %s', async (response, status, result) => {
  mutate.mockResolvedValue(response);
  query.mockResolvedValue({ data: { purchaseStatus: { status } } });
  expect(await payByCard(client, { ...order, creditCardId: 7 })).toMatchObject(result);
  if (!('data' in response)) expect(console).toHaveWarned('The outcome of the payment is unclear');
});
