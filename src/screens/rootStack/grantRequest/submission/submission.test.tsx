import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { UploadFile } from '@/core/gateway';
import { subventionRequestHandlerInfosVar } from '@/data/grants';
import { putFile } from '@/platform/fileUpload';
import { renderScreen, type ScreenOptions } from '@/shared/testing';

import { MySubventionRequestTicketingScreen } from '../tickets/MySubventionRequestTicketingScreen';
import { MySubventionRequestCommentScreen } from './MySubventionRequestCommentScreen';

jest.mock('@/platform/fileUpload');

const created = { __typename: 'PacPerkUtilisation', uuid: 'new' };
const refused = { __typename: 'GestionError', errorCodes: ['INTERNAL'] };
const send = () => fireEvent.press(screen.getByText('Validate my request'));
const grantWith = (...utilisations: object[]) => ({
  organization: {
    id: 'bakery',
    situation: { perk: { id: 'gift', utilisation: { utilisations } } },
  },
});

const openComment = (responses: ScreenOptions['responses']) =>
  renderScreen(<MySubventionRequestCommentScreen />, {
    responses: { Situation: grantWith(), FindRequest: grantWith({ uuid: 'old' }), ...responses },
  });

beforeEach(() => {
  subventionRequestHandlerInfosVar({
    type: 'GIFT_ENDOWMENT',
    perkUuid: 'gift',
    orgaUuid: 'bakery',
    amountSelected: { value: '050', currency: 'EUR' },
  });
});

test('sends a request after all uploads and never repeats an upload', async () => {
  const file = (name: string) =>
    new UploadFile({ uri: `file:///${name}`, name, type: 'application/pdf' });
  const files = [file('one.pdf'), file('two.pdf')];
  subventionRequestHandlerInfosVar({ ...subventionRequestHandlerInfosVar(), files });
  let isDown = true;
  jest
    .mocked(putFile)
    .mockImplementation(async (uri) => ({ status: isDown && uri.includes('two') ? 503 : 200 }));

  const { opened, sent } = await openComment({
    CreatePresignedUrl: ({ metadata }: { metadata?: { value: string }[] }) => ({
      createPresignedUrl: { s3Key: `key of ${metadata?.[0]?.value}`, url: 'https://storage' },
    }),
    CreateUtilisationSelf: { pacPerkUtilisationSelf: created },
  });
  await send();
  expect(await screen.findByText(/^An error/)).toBeOnTheScreen();
  expect(sent('CreateUtilisationSelf')).toHaveLength(0);

  isDown = false;
  await send();
  await waitFor(() => expect(opened()).toMatchObject([{ params: { modalToShow: 'SUCCESS' } }]));
  expect(sent('CreateUtilisationSelf')).toMatchObject([
    { data: { amount: 50, comment: '', attachments: ['key of one.pdf', 'key of two.pdf'] } },
  ]);
  const uploads = jest.mocked(putFile).mock.calls.map(([uri]) => uri);
  expect(uploads.filter((uri) => uri.includes('one'))).toHaveLength(1);
  expect(subventionRequestHandlerInfosVar()).toBeUndefined();
  expect(console).toHaveWarned('Not done');
});

test('shows a refusal and keeps the input for a retry', async () => {
  const responses = [refused, created];
  const { opened, sent } = await openComment({
    CreateUtilisationSelf: () => ({ pacPerkUtilisationSelf: responses.shift() }),
  });
  await fireEvent.changeText(screen.getByLabelText('Write your comment here'), 'For my bicycle');
  await send();
  expect(await screen.findByText('Your request was not successful.')).toBeOnTheScreen();
  expect(subventionRequestHandlerInfosVar()).toMatchObject({ perkUuid: 'gift' });
  expect(opened()).toEqual([]);
  // The grant is refetched: stale data may have caused the refusal.
  expect(sent('allActiveSituations')).toHaveLength(1);

  await send();
  await waitFor(() => expect(opened()).toHaveLength(1));
  expect(console).toHaveWarned('No request was created');
});

test('looks for a request whose response was lost before resending it', async () => {
  subventionRequestHandlerInfosVar({ ...subventionRequestHandlerInfosVar(), roUuid: 'zoe' });
  const old = { uuid: 'old', roUuid: 'zoe', requestAmount: 50 };
  let requests: object | Error = grantWith(old);
  const { opened, sent } = await openComment({
    CreateUtilisationForRo: () => {
      requests = new Error('offline');
      return requests;
    },
    FindRequest: () => requests,
  });
  await send();
  expect(await screen.findByText(/We do not know yet/)).toBeOnTheScreen();

  requests = grantWith(old, { ...old, uuid: 'new', paymentUrl: 'x' });
  await send();
  await waitFor(() => expect(opened()).toHaveLength(2));
  expect(opened()).toMatchObject([
    { name: 'MySubventionsDetail', params: { situationId: 'gift' } },
    { name: 'MySubventionStripePayment', params: { paymentUrl: 'x' } },
  ]);
  expect(sent('CreateUtilisationForRo')).toMatchObject([{ data: { roUuid: 'zoe' } }]);
  expect(console).toHaveWarned('Not done');
});

test('sends its own request, even if another has been started since', async () => {
  const { opened, sent } = await openComment({
    CreateUtilisationSelf: { pacPerkUtilisationSelf: created },
  });
  await act(async () => {
    subventionRequestHandlerInfosVar({ type: 'REIMBURSEMENT', perkUuid: 'sport', orgaUuid: 'zoo' });
  });
  await send();
  await waitFor(() => expect(opened()).toMatchObject([{ params: { situationId: 'gift' } }]));
  expect(sent('CreateUtilisationSelf')).toMatchObject([
    { data: { type: 'GIFT_ENDOWMENT', perkUuid: 'gift', orgaUuid: 'bakery', amount: 50 } },
  ]);
});

test('requests free tickets with only their quantity', async () => {
  const grant = { type: 'EVENT', perkUuid: 'concert', orgaUuid: 'bakery' } as const;
  subventionRequestHandlerInfosVar(grant);
  const { sent } = await renderScreen(<MySubventionRequestTicketingScreen />, {
    responses: {
      FindRequest: grantWith(),
      CreateUtilisationSelf: { pacPerkUtilisationSelf: created },
    },
  });
  await fireEvent.changeText(screen.getByLabelText('Enter a number of e-tickets'), '2');
  await send();
  await waitFor(() =>
    expect(sent('CreateUtilisationSelf')).toEqual([{ data: { ...grant, quantity: 2 } }]),
  );
});
