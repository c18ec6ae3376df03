import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { requestPayments, type RequestPayment } from '@/data/grants';
import { renderScreen, type MockResponse } from '@/shared/testing';

import { MySubventionRequestDetail } from './MySubventionRequestDetail';

const at = 1_780_000_000_000;

/** The gateway's response: a grant with one request. */
const situation = (status: string, fields: object = {}) => ({
  organization: {
    id: 'bakery',
    situation: {
      perk: {
        id: 'sport',
        orgaUuid: 'bakery',
        name: 'Sport',
        type: 'REIMBURSEMENT',
        utilisation: {
          utilisations: [
            {
              uuid: 'pool',
              userId: 'ana',
              status,
              requestAmount: 40,
              createTimestamp: at,
              ...fields,
            },
          ],
        },
      },
    },
  },
});

const params = { situationId: 'sport', organizationId: 'bakery', createTimestamp: String(at) };
const lost = new TypeError('Failed to fetch');

async function pressCancel(response: MockResponse) {
  let status = 'NEW';
  let answerNow: () => void = () => undefined;
  const isPressedTwice = new Promise<void>((resolve) => (answerNow = resolve));
  const page = await renderScreen(<MySubventionRequestDetail />, {
    params,
    responses: {
      Situation: () => situation(status),
      updateUtilisationStatus: async (variables) => {
        if (response === lost) status = 'CANCELED';
        await isPressedTwice;
        return typeof response === 'function' ? response(variables) : response;
      },
    },
  });
  await fireEvent.press(await screen.findByText('Cancel my request'));
  const yes = await screen.findByText('Yes');
  await fireEvent.press(yes);
  await fireEvent.press(yes);
  answerNow();
  return page;
}

const cancelled = 'Your request has been successfully cancelled.';
const failed = 'An error has occurred. Please try again later.';

test.each<[what: string, response: MockResponse, told: string]>([
  [
    'done',
    { pacPerkUtilisationUpdateStatus: { __typename: 'PacPerkUtilisation', uuid: 'pool' } },
    cancelled,
  ],
  ['done, response lost', lost, cancelled],
  [
    'refused',
    { pacPerkUtilisationUpdateStatus: { __typename: 'GestionError', errorCodes: ['LATE'] } },
    failed,
  ],
  ['no response', {}, failed],
])('sends one cancellation for two presses: %s', async (_what, response, told) => {
  const { sent } = await pressCancel(response);
  expect(await screen.findByText(told)).toBeOnTheScreen();
  expect(sent('updateUtilisationStatus')).toEqual([
    { data: { newStatus: 'CANCELED', uuid: 'pool', orgaUuid: 'bakery', userUuid: 'ana' } },
  ]);
  if (told === failed) expect(console).toHaveWarned('Not done');
});

test('offers a way back from a missing request', async () => {
  await renderScreen(<MySubventionRequestDetail />, {
    params: { ...params, createTimestamp: '1' },
    responses: { Situation: situation('NEW') },
  });
  await fireEvent.press(await screen.findByText('Back'));
  await waitFor(() => expect(screen.getByText('Screen before')).toBeOnTheScreen());
});

const page = 'https://bank.example/pay/7';
const pay = 'Pay by credit card';
const isChecked = 'Your payment is being checked.';

test.each<
  [what: string, request: object, known: RequestPayment, order: object | null, shown: string]
>([
  ['abandoned', { paymentUrl: page }, {}, null, pay],
  ['abandoned, its URL sent only once', {}, { url: page }, null, pay],
  ['pending', { paymentUrl: page }, { orderId: '7' }, { status: 'PENDING' }, isChecked],
  [
    'not registered yet',
    { paymentUrl: page },
    { orderId: '7', returnedAt: Date.now() - 600_000 },
    null,
    isChecked,
  ],
  ['never registered', { paymentUrl: page }, { orderId: '7', returnedAt: 1 }, null, pay],
  ['failed', { paymentUrl: page }, { orderId: '7' }, { status: 'CANCELED' }, pay],
  ['done', { paymentUrl: page, paidAmount: 180 }, { orderId: '7' }, { status: 'PAID' }, ''],
])('payment status: %s', async (_what, fields, known, order, shown) => {
  await requestPayments.forget('pool');
  await requestPayments.remember('pool', known);
  const response = situation('NEW', fields);
  Object.assign(response.organization.situation.perk, { type: 'ANCV' });
  const { opened } = await renderScreen(<MySubventionRequestDetail />, {
    params,
    responses: {
      Situation: response,
      readOrder: { organization: { id: 'bakery', order: order && { id: '7', ...order } } },
    },
  });
  await screen.findByText('View details');
  if (shown) await screen.findByText(shown);
  for (const text of [pay, isChecked].filter((one) => one !== shown)) {
    expect(screen.queryByText(text)).toBeNull();
  }
  if (shown !== pay) return;
  await fireEvent.press(screen.getByText(pay));
  expect(opened()).toMatchObject([
    { params: { params: { paymentUrl: page, requestId: 'pool', situationId: 'sport' } } },
  ]);
});
