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

/** Makes the provider return these responses in turn. Returns the requests that it receives. */
function mockResponses(...responses: [status: number, body: string][]): URLSearchParams[] {
  const requests: URLSearchParams[] = [];
  provider.mockImplementation(async (url, options) => {
    if (url === 'https://id.example/.well-known/openid-configuration') {
      return new Response(JSON.stringify(description));
    }
    requests.push(new URLSearchParams(String(options?.body)));
    const [status, body] = responses.shift() ?? [500, `Unexpected request to ${url}`];
    return new Response(body, { status });
  });
  return requests;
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
])('a refresh with the response %i %s fails with %s', async (status, body, code) => {
  mockResponses([status, body]);
  await expect(refresh()).rejects.toMatchObject({ code });
});

test('retries a refresh without scopes if they are rejected', async () => {
  const requests = mockResponses(
    [400, '{"error":"invalid_scope"}'],
    [200, '{"access_token":"new"}'],
  );
  expect(await refresh()).toMatchObject({ accessToken: 'new' });
  expect(requests.map((request) => request.get('scope'))).toEqual(['openid', null]);
});

test('skips revocation without an endpoint for it', async () => {
  const requests = mockResponses();
  await identityProvider.revoke({ ...client, token: 'token' });
  expect(requests).toEqual([]);
});

describe('a page that Android leaves open', () => {
  const request = { ...client, scopes: [], additionalHeaders: {}, additionalParameters: {} };
  let openLink = (_link: string) => undefined as void;

  beforeEach(() => {
    signInBrowser.mayRedirectLater = true;
    jest.spyOn(signInBrowser, 'showAgain').mockResolvedValue(false);
    openPage.mockReset().mockResolvedValue({ type: 'dismiss' } as never);
    jest.spyOn(incomingLinks, 'subscribe').mockImplementation((listener) => {
      openLink = listener;
      return () => undefined;
    });
  });

  /** Opens the page and leaves it. Returns the link by which it could still redirect. */
  async function leavePage(additionalParameters = {}) {
    const onPageEnd = jest.fn();
    const authorization = identityProvider.authorize({
      ...request,
      additionalParameters,
      onPageEnd,
    });
    authorization.catch(() => undefined);
    while (onPageEnd.mock.calls.length === 0) await new Promise(setImmediate);
    expect(onPageEnd).toHaveBeenLastCalledWith(false);
    expect(identityProvider.isBusy()).toBe(false);
    const page = new URL(openPage.mock.lastCall?.[0] ?? '');
    return { authorization, link: `app://oauth?code=1&state=${page.searchParams.get('state')}` };
  }

  test('still signs in when completed later', async () => {
    mockResponses([200, '{"access_token":"late"}']);
    const { authorization, link } = await leavePage();
    openLink('app://oauth?code=1&state=other');
    openLink(link);
    expect(await authorization).toMatchObject({ accessToken: 'late' });
  });

  test('blocks another sign-in while its code is being exchanged', async () => {
    mockResponses();
    const { authorization, link } = await leavePage();
    let respond = (_tokens: Response) => undefined as void;
    provider.mockReturnValueOnce(new Promise((resolve) => (respond = resolve)));
    openLink(link);
    await new Promise(setImmediate);
    expect(identityProvider.isBusy()).toBe(true);
    await expect(identityProvider.authorize(request)).rejects.toMatchObject({
      code: 'authorization_cancelled',
    });
    respond(new Response('{"access_token":"first"}'));
    expect(await authorization).toMatchObject({ accessToken: 'first' });
    expect(identityProvider.isBusy()).toBe(false);
  });

  test('signs in once if its redirect restarts the app', async () => {
    mockResponses([200, '{"access_token":"late"}']);
    const { link } = await leavePage();
    jest.spyOn(incomingLinks, 'getInitial').mockResolvedValue(link);
    const redirect = await identityProvider.findRedirect(client.redirectUrl);
    const authorization = identityProvider.authorize({ ...request, redirect });
    expect(await authorization).toMatchObject({ accessToken: 'late' });
    expect(openPage).toHaveBeenCalledTimes(1);
    expect(await identityProvider.findRedirect(client.redirectUrl)).toBeUndefined();
  });

  test('is shown again at the next press instead of a new one', async () => {
    mockResponses([200, '{"access_token":"late"}']);
    const { authorization, link } = await leavePage({ invitation: 'token' });
    jest.mocked(signInBrowser.showAgain).mockResolvedValue(true);
    await expect(identityProvider.authorize(request)).rejects.toMatchObject({
      code: 'authorization_cancelled',
    });
    openLink(link);
    expect(await authorization).toMatchObject({ accessToken: 'late' });
    expect(openPage).toHaveBeenCalledTimes(1);
  });

  test('is replaced by a sign-in for another user', async () => {
    mockResponses();
    jest.mocked(signInBrowser.showAgain).mockResolvedValue(true);
    await leavePage({ login: 'camille' });
    await leavePage({});
    await leavePage({ invitation: 'token' });
    expect(openPage).toHaveBeenCalledTimes(3);
    identityProvider.leave();
  });

  test('is ignored once another sign-in has begun', async () => {
    mockResponses([200, '{"access_token":"second"}']);
    const first = await leavePage();
    const second = await leavePage();
    await expect(first.authorization).rejects.toMatchObject({ code: 'authorization_cancelled' });
    openLink(first.link);
    openLink(second.link);
    expect(await second.authorization).toMatchObject({ accessToken: 'second' });
  });
});
