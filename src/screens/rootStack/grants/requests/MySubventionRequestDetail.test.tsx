import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { requestPayments, type RequestPayment } from '@/data/grants';
import { renderScreen, type MockResponse } from '@/shared/testing';

import { MySubventionRequestDetail } from './MySubventionRequestDetail';

const createdAt = 1_780_000_000_000;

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
              createTimestamp: createdAt,
              ...fields,
            },
          ],
        },
      },
    },
  },
});

const params = {
  situationId: 'sport',
  organizationId: 'bakery',
  createTimestamp: String(createdAt),
};
const lostResponse = new TypeError('Failed to fetch');

async function pressCancel(response: MockResponse) {
  let status = 'NEW';
  let respond: () => void = () => undefined;
  const secondPress = new Promise<void>((resolve) => (respond = resolve));
  const page = await renderScreen(<MySubventionRequestDetail />, {
    params,
    responses: {
      Situation: () => situation(status),
      updateUtilisationStatus: async (variables) => {
        if (response === lostResponse) status = 'CANCELED';
        await secondPress;
        return typeof response === 'function' ? response(variables) : response;
      },
    },
  });
  await fireEvent.press(await screen.findByText('Cancel my request'));
  const yes = await screen.findByText('Yes');
  await fireEvent.press(yes);
  await fireEvent.press(yes);
  respond();
  return page;
}

const cancelled = 'Your request has been successfully cancelled.';
const failed = 'An error has occurred. Please try again later.';

test.each<[what: string, response: MockResponse, message: string]>([
  [
    'done',
    { pacPerkUtilisationUpdateStatus: { __typename: 'PacPerkUtilisation', uuid: 'pool' } },
    cancelled,
  ],
  ['done, response lost', lostResponse, cancelled],
  [
    'refused',
    { pacPerkUtilisationUpdateStatus: { __typename: 'GestionError', errorCodes: ['LATE'] } },
    failed,
  ],
  ['no response', {}, failed],
])('sends one cancellation for two presses: %s', async (_what, response, message) => {
  const { sent } = await pressCancel(response);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(sent('updateUtilisationStatus')).toEqual([
    { data: { newStatus: 'CANCELED', uuid: 'pool', orgaUuid: 'bakery', userUuid: 'ana' } },
  ]);
  if (message === failed) expect(console).toHaveWarned('Not done');
});

test('offers a way back from a missing request', async () => {
  await renderScreen(<MySubventionRequestDetail />, {
    params: { ...params, createTimestamp: '1' },
    responses: { Situation: situation('NEW') },
  });
  await fireEvent.press(await screen.findByText('Back'));
  await waitFor(() => expect(screen.getByText('Screen before')).toBeOnTheScreen());
});

const paymentUrl = 'https://bank.example/pay/7';
const payLabel = 'Pay by credit card';
const pendingText = 'Your payment is being checked.';

test.each<
  [what: string, request: object, stored: RequestPayment, order: object | null, text: string]
>([
  ['abandoned', { paymentUrl }, {}, null, payLabel],
  ['abandoned, its URL sent only once', {}, { url: paymentUrl }, null, payLabel],
  ['pending', { paymentUrl }, { orderId: '7' }, { status: 'PENDING' }, pendingText],
  [
    'not registered yet',
    { paymentUrl },
    { orderId: '7', returnedAt: Date.now() - 600_000 },
    null,
    pendingText,
  ],
  ['never registered', { paymentUrl }, { orderId: '7', returnedAt: 1 }, null, payLabel],
  ['failed', { paymentUrl }, { orderId: '7' }, { status: 'CANCELED' }, payLabel],
  ['done', { paymentUrl, paidAmount: 180 }, { orderId: '7' }, { status: 'PAID' }, ''],
])('payment status: %s', async (_what, fields, stored, order, text) => {
  await requestPayments.remove('pool');
  await requestPayments.update('pool', stored);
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
  if (text) await screen.findByText(text);
  for (const other of [payLabel, pendingText].filter((label) => label !== text)) {
    expect(screen.queryByText(other)).toBeNull();
  }
  if (text !== payLabel) return;
  await fireEvent.press(screen.getByText(payLabel));
  expect(opened()).toMatchObject([
    { params: { params: { paymentUrl, requestId: 'pool', situationId: 'sport' } } },
  ]);
});
