import { openAuthSessionAsync } from 'expo-web-browser';

import { incomingLinks } from '@/platform/incomingLinks';
import { signInBrowser } from '@/platform/signInBrowser';

import { identityProvider } from './identityProvider';

jest.mock('expo-web-browser');

const client = { issuer: 'https://id.example/', clientId: 'app', redirectUrl: 'app://oauth' };
const description = {
  authorization_endpoint: 'https://id.example/auth',
  token_endpoint: 'https://id.example/token',
};
const openPage = jest.mocked(openAuthSessionAsync);
const provider = jest.spyOn(globalThis, 'fetch');

/** Makes the provider return these answers in turn. Returns the requests that it receives. */
function answer(...answers: [status: number, body: string][]): URLSearchParams[] {
  const questions: URLSearchParams[] = [];
  provider.mockImplementation(async (url, options) => {
    if (url === 'https://id.example/.well-known/openid-configuration') {
      return new Response(JSON.stringify(description));
    }
    questions.push(new URLSearchParams(String(options?.body)));
    const [status, body] = answers.shift() ?? [500, `Nobody expects ${url}`];
    return new Response(body, { status });
  });
  return questions;
}

const refresh = () =>
  identityProvider.refresh({ ...client, scopes: ['openid'], refreshToken: 'token' });

test.each([
  [400, '{"error":"invalid_grant"}', 'token_refresh_failed'],
  [400, '{"error":"temporarily_unavailable"}', 'network_error'],
  [401, '{"error":"invalid_client"}', 'network_error'],
  [401, '<h1>Sign in to the hotel</h1>', 'network_error'],
  [200, '<h1>Welcome to the hotel</h1>', 'network_error'],
  [200, '{"token_type":"Bearer"}', 'network_error'],
])('a refresh answered with %i %s: %s', async (status, body, code) => {
  answer([status, body]);
  await expect(refresh()).rejects.toMatchObject({ code });
});

test('retries a refresh without scopes if they are rejected', async () => {
  const questions = answer([400, '{"error":"invalid_scope"}'], [200, '{"access_token":"new"}']);
  expect(await refresh()).toMatchObject({ accessToken: 'new' });
  expect(questions.map((question) => question.get('scope'))).toEqual(['openid', null]);
});

test('skips revocation without an endpoint for it', async () => {
  const questions = answer();
  await identityProvider.revoke({ ...client, token: 'token' });
  expect(questions).toEqual([]);
});

describe('a page that Android leaves open', () => {
  const request = { ...client, scopes: [], additionalHeaders: {}, additionalParameters: {} };
  let follow = (_link: string) => undefined as void;

  beforeEach(() => {
    signInBrowser.mayAnswerLater = true;
    jest.spyOn(signInBrowser, 'showAgain').mockResolvedValue(false);
    openPage.mockReset().mockResolvedValue({ type: 'dismiss' } as never);
    jest.spyOn(incomingLinks, 'subscribe').mockImplementation((listener) => {
      follow = listener;
      return () => undefined;
    });
  });

  /** Opens the page and leaves it. Returns the link with which the page could still answer. */
  async function leavePage(additionalParameters = {}) {
    const isLeft = jest.fn();
    const asked = { ...request, additionalParameters };
    const authorization = identityProvider.authorize({ ...asked, onPageEnd: isLeft });
    authorization.catch(() => undefined);
    while (isLeft.mock.calls.length === 0) await new Promise(setImmediate);
    expect(isLeft).toHaveBeenLastCalledWith(false);
    expect(identityProvider.isBusy()).toBe(false);
    const page = new URL(openPage.mock.lastCall?.[0] ?? '');
    return { authorization, link: `app://oauth?code=1&state=${page.searchParams.get('state')}` };
  }

  test('still signs in when completed later', async () => {
    answer([200, '{"access_token":"late"}']);
    const { authorization, link } = await leavePage();
    follow('app://oauth?code=1&state=stranger');
    follow(link);
    expect(await authorization).toMatchObject({ accessToken: 'late' });
  });

  test('blocks another sign-in while its code is being exchanged', async () => {
    answer();
    const { authorization, link } = await leavePage();
    let give = (_tokens: Response) => undefined as void;
    provider.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
    follow(link);
    await new Promise(setImmediate);
    expect(identityProvider.isBusy()).toBe(true);
    await expect(identityProvider.authorize(request)).rejects.toMatchObject({
      code: 'authorization_cancelled',
    });
    give(new Response('{"access_token":"first"}'));
    expect(await authorization).toMatchObject({ accessToken: 'first' });
    expect(identityProvider.isBusy()).toBe(false);
  });

  test('signs in once if its answer restarts the app', async () => {
    answer([200, '{"access_token":"late"}']);
    const { link } = await leavePage();
    jest.spyOn(incomingLinks, 'getInitial').mockResolvedValue(link);
    const found = await identityProvider.findAnswer(client.redirectUrl);
    const authorization = identityProvider.authorize({ ...request, answer: found });
    expect(await authorization).toMatchObject({ accessToken: 'late' });
    expect(openPage).toHaveBeenCalledTimes(1);
    expect(await identityProvider.findAnswer(client.redirectUrl)).toBeUndefined();
  });

  test('is shown again at the next press instead of a new one', async () => {
    answer([200, '{"access_token":"late"}']);
    const { authorization, link } = await leavePage({ invitation: 'token' });
    jest.mocked(signInBrowser.showAgain).mockResolvedValue(true);
    await expect(identityProvider.authorize(request)).rejects.toMatchObject({
      code: 'authorization_cancelled',
    });
    follow(link);
    expect(await authorization).toMatchObject({ accessToken: 'late' });
    expect(openPage).toHaveBeenCalledTimes(1);
  });

  test('is replaced by a sign-in for another user', async () => {
    answer();
    jest.mocked(signInBrowser.showAgain).mockResolvedValue(true);
    await leavePage({ login: 'camille' });
    await leavePage({});
    await leavePage({ invitation: 'token' });
    expect(openPage).toHaveBeenCalledTimes(3);
    identityProvider.leave();
  });

  test('is ignored once another sign-in has begun', async () => {
    answer([200, '{"access_token":"second"}']);
    const first = await leavePage();
    const second = await leavePage();
    await expect(first.authorization).rejects.toMatchObject({ code: 'authorization_cancelled' });
    follow(first.link);
    follow(second.link);
    expect(await second.authorization).toMatchObject({ accessToken: 'second' });
  });
});
