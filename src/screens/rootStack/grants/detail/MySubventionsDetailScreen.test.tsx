import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { subventionRequestHandlerInfosVar } from '@/data/grants';
import { renderScreen } from '@/shared/testing';

import { MySubventionsDetailScreen } from './MySubventionsDetailScreen';

const params = { situationId: 'gift', organizationId: 'bakery' };

const grantResponse = (perk: object, situation: object = {}) => ({
  Situation: {
    organization: { id: 'bakery', situation: { perk: { id: 'gift', ...perk }, ...situation } },
  },
});

const child = (id: string, ...uuids: string[]) => ({
  rightsOwner: { id, firstname: id },
  eligibleSegments: uuids.map((uuid) => ({ uuid })),
});

test('offers only children who can still request, and drops the input of an earlier request', async () => {
  subventionRequestHandlerInfosVar({ comment: 'For another grant', numberOfTickets: 3 });
  const { opened } = await renderScreen(<MySubventionsDetailScreen />, {
    params,
    responses: grantResponse(
      {
        type: 'OTHER',
        target: 'CHILD',
        utilisation: { utilisations: [{ uuid: 'one', status: 'NEW', roUuid: 'Zoe' }] },
      },
      { perChild: { children: [child('Zoe', 'all'), child('Ben', 'all'), child('Ida')] } },
    ),
  });
  await fireEvent.press(await screen.findByText('New request'));
  expect(await screen.findByText('Who will benefit from this request?')).toBeOnTheScreen();
  expect(screen.queryByText('Zoe')).toBeNull();
  expect(screen.queryByText('Ida')).toBeNull();

  await fireEvent.press(screen.getByText('Ben'));
  await fireEvent.press(await screen.findByText('Continue'));
  await waitFor(() =>
    expect(opened()).toMatchObject([{ params: { screen: 'MySubventionRequestComment' } }]),
  );
  expect(subventionRequestHandlerInfosVar()).toMatchObject({ roUuid: 'Ben', segmentId: 'all' });
  expect(subventionRequestHandlerInfosVar()).not.toHaveProperty('comment');
  expect(subventionRequestHandlerInfosVar()).not.toHaveProperty('numberOfTickets');
});

test('does not start a request for a child that has one from another phone', async () => {
  const response = (...utilisations: object[]) =>
    grantResponse(
      { type: 'OTHER', target: 'CHILD', utilisation: { utilisations } },
      { perChild: { children: [child('Zoe', 'all')] } },
    ).Situation;
  let grant = response();
  const { opened } = await renderScreen(<MySubventionsDetailScreen />, {
    params,
    responses: { Situation: () => grant },
  });
  await fireEvent.press(await screen.findByText('New request'));
  await fireEvent.press(await screen.findByText('Zoe'));
  grant = response({ uuid: 'one', status: 'NEW', roUuid: 'Zoe' });
  await fireEvent.press(await screen.findByText('Continue'));
  expect(await screen.findByText(/^This has changed in the meantime/)).toBeOnTheScreen();
  expect(screen.queryByText('Continue')).toBeNull();
  expect(opened()).toEqual([]);
});

test.each([
  { hasBankDetails: false, text: 'Add a RIB' },
  { hasBankDetails: true, text: 'New request' },
  { hasBankDetails: null, text: 'Your bank details could not be read.' },
])('a refund with bank details $hasBankDetails shows: $text', async ({ hasBankDetails, text }) => {
  const segment = {
    uuid: 'all',
    benefitRules: { reimbursementRule: { percentage: 0.5, maxAmount: 90 } },
  };
  await renderScreen(<MySubventionsDetailScreen />, {
    params,
    responses: {
      ...grantResponse(
        { type: 'REIMBURSEMENT', target: 'HOME', multiUsage: true },
        { perHome: { eligibleSegments: [segment] } },
      ),
      HasBankDetails: { authenticatedUser: { id: 'ana', hasBankDetails } },
    },
  });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  for (const other of ['Add a RIB', 'New request'].filter((label) => label !== text)) {
    expect(screen.queryByText(other)).toBeNull();
  }
});

test('confirms a successful request and refetches the grant', async () => {
  const { sent } = await renderScreen(<MySubventionsDetailScreen />, {
    params: { ...params, modalToShow: 'SUCCESS' },
    responses: grantResponse({ type: 'GIFT_ENDOWMENT', needValidation: true }),
  });
  expect(await screen.findByText(/^Your request has been sent!/)).toBeOnTheScreen();
  expect(sent('Situation')).toHaveLength(2);
});
