import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderScreen, type Answer } from '@/shared/testing';

import { MySubventionRequestDetail } from './MySubventionRequestDetail';

const at = 1_780_000_000_000;

/** The grant as the gateway knows it, with a request that can be cancelled. */
const situation = (status: string) => ({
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
            { uuid: 'pool', userId: 'ana', status, requestAmount: 40, createTimestamp: at },
          ],
        },
      },
    },
  },
});

const params = { situationId: 'sport', organizationId: 'bakery', createTimestamp: String(at) };
const lost = new TypeError('Failed to fetch');

async function pressCancel(answer: Answer) {
  let status = 'NEW';
  const page = await renderScreen(<MySubventionRequestDetail />, {
    params,
    answers: {
      Situation: () => situation(status),
      updateUtilisationStatus: async (variables) => {
        if (answer === lost) status = 'CANCELED';
        await new Promise((resolve) => setTimeout(resolve, 100));
        return typeof answer === 'function' ? answer(variables) : answer;
      },
    },
  });
  await fireEvent.press(await screen.findByText('Cancel my request'));
  const yes = await screen.findByText('Yes');
  await fireEvent.press(yes);
  await fireEvent.press(yes);
  return page;
}

const cancelled = 'Your request has been successfully cancelled.';
const failed = 'An error has occurred. Please try again later.';

test.each<[what: string, answer: Answer, told: string]>([
  [
    'done',
    { pacPerkUtilisationUpdateStatus: { __typename: 'PacPerkUtilisation', uuid: 'pool' } },
    cancelled,
  ],
  ['done, but the answer is lost', lost, cancelled],
  [
    'refused',
    { pacPerkUtilisationUpdateStatus: { __typename: 'GestionError', errorCodes: ['LATE'] } },
    failed,
  ],
  ['not answered', {}, failed],
])('a cancellation that is %s, asked for twice', async (_what, answer, told) => {
  const { sent } = await pressCancel(answer);
  expect(await screen.findByText(told)).toBeOnTheScreen();
  expect(sent('updateUtilisationStatus')).toEqual([
    { data: { newStatus: 'CANCELED', uuid: 'pool', orgaUuid: 'bakery', userUuid: 'ana' } },
  ]);
  if (told === failed) expect(console).toHaveWarned('Not done');
});

test('a request that does not exist leads back', async () => {
  await renderScreen(<MySubventionRequestDetail />, {
    params: { ...params, createTimestamp: '1' },
    answers: { Situation: situation('NEW') },
  });
  await fireEvent.press(await screen.findByText('Back'));
  await waitFor(() => expect(screen.getByText('Screen before')).toBeOnTheScreen());
});
