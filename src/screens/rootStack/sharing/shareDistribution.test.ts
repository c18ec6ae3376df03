import { shareDistribution, type Recipient } from '@/data/distributions';
import { createGateway } from '@/shared/testing';

const offline = new Error('No connection');
const recipient = (mail: string, value: string): Recipient => ({
  firstName: 'A',
  lastName: 'B',
  mail,
  sharedAmount: { value, currency: 'EUR' },
});
const share = (...recipients: Recipient[]) => ({ distributionId: '7', recipients });
const [lea, tom] = [recipient('lea@a.example', '60'), recipient('tom@a.example', '40.50')];

type Gateway = { hears: boolean; answers: boolean; reads: boolean };

/** Gives away whatever it hears; each call may be cut before or after that. */
function startGateway() {
  const state: Gateway = { hears: true, answers: true, reads: true };
  const records: object[] = [
    // As much for the same person, long ago.
    {
      id: 1,
      receiver: { id: lea.mail, email: lea.mail },
      amount: { value: '60.00', currency: 'EUR' },
    },
  ];
  const gateway = createGateway({
    Distributions: () =>
      state.reads
        ? { authenticatedUser: { id: 'u', sharedDistributions: { index: 0, items: records } } }
        : offline,
    ShareDistributionV2: ({ requests }) => {
      if (!state.hears) return offline;
      for (const { amount, receiverLogin } of requests as {
        amount: { value: string };
        receiverLogin: string;
      }[]) {
        const value = Number(amount.value).toFixed(2);
        const receiver = { id: receiverLogin, email: receiverLogin.toUpperCase() };
        records.push({ id: records.length + 1, receiver, amount: { ...amount, value } });
      }
      if (!state.answers) {
        state.reads = false;
        return offline;
      }
      const amount = { value: '100.5', currency: 'EUR' };
      return { shareDistributionV2: { __typename: 'DistributionDetail', amount } };
    },
    getCurrentUser: { authenticatedUser: { id: 'u' } },
    currentUserEndowments: offline,
  });
  return { ...gateway, state, count: () => records.length - 1 };
}

test('what is sent is told by its own answer, whatever can be read afterwards', async () => {
  const { client, sent } = startGateway();
  await expect(shareDistribution(client, share(lea, tom))).resolves.toEqual(share(lea, tom));
  expect(sent('ShareDistributionV2')).toEqual([
    {
      distributionId: 7,
      requests: [
        expect.objectContaining({ receiverLogin: lea.mail, amount: lea.sharedAmount }),
        expect.objectContaining({ receiverLogin: tom.mail, amount: tom.sharedAmount }),
      ],
    },
  ]);
});

test('a refusal is a failure', async () => {
  const { client } = createGateway({
    Distributions: { authenticatedUser: { id: 'u', sharedDistributions: { items: [] } } },
    ShareDistributionV2: { shareDistributionV2: { __typename: 'GiftError' } },
  });
  await expect(shareDistribution(client, share(lea))).rejects.toThrow();
});

test('what never arrived can be sent again', async () => {
  const { client, count, state } = startGateway();
  state.hears = false;
  await expect(shareDistribution(client, share(lea))).rejects.toThrow();
  state.hears = true;
  await shareDistribution(client, share(lea));
  expect(count()).toBe(1);
});

test.each([
  ['the same again', share(lea, tom), share(lea, tom), 2],
  ['another list with the same person', share(lea), share(lea, tom), 2],
  ['a share with somebody else', share(recipient('zoe@a.example', '5')), undefined, 3],
])('after an answer got lost: %s', async (_what, next, answer, records) => {
  const { client, count, state } = startGateway();
  state.answers = false;
  await expect(shareDistribution(client, share(lea, tom))).rejects.toThrow();
  // While nobody can tell whether it was sent, nothing is.
  await expect(shareDistribution(client, next)).rejects.toThrow();
  expect(count()).toBe(2);

  Object.assign(state, { answers: true, reads: true });
  await expect(shareDistribution(client, next)).resolves.toEqual(answer ?? next);
  expect(count()).toBe(records);
});
