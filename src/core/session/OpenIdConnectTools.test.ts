import { IdentityError, identityProvider, type Tokens } from '@/platform/identityProvider';
import { networkState } from '@/platform/networkState';
import { secureStore } from '@/platform/secureStore';

import { OpenIdConnectTools } from './OpenIdConnectTools';

const { ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY } = OpenIdConnectTools;
const request = {
  issuer: '',
  clientId: '',
  redirectUrl: '',
  scopes: [],
  additionalHeaders: {},
  additionalParameters: {},
};

const authorize = jest.spyOn(identityProvider, 'authorize');
const refresh = jest.spyOn(identityProvider, 'refresh');
const revoke = jest.spyOn(identityProvider, 'revoke');
const isReachable = jest.spyOn(networkState, 'get');

let tools: OpenIdConnectTools;
let signOuts: number;

function createToken(seconds: number, issuedAt = Date.now()): string {
  const claims = btoa(JSON.stringify({ exp: issuedAt / 1000 + seconds }));
  return `header.${claims}.signature`;
}

function listen() {
  tools.IdToolsEventEmitter.once('signOutEvent', () => {
    signOuts += 1;
    listen();
  });
}

async function signIn(accessToken = createToken(3600), refreshToken = 'refresh') {
  authorize.mockResolvedValueOnce({ accessToken, refreshToken, additionalParameters: {} });
  await tools.authorize(request);
}

function answerLater() {
  let answer: (tokens: Tokens) => void = () => undefined;
  let refuse: (error: Error) => void = () => undefined;
  refresh.mockReturnValueOnce(
    new Promise((resolve, reject) => {
      answer = resolve;
      refuse = reject;
    }),
  );
  return { answer: (accessToken: string) => answer({ accessToken }), refuse };
}

const rejection = new IdentityError('token_refresh_failed', 'invalid_grant');

beforeEach(async () => {
  jest.useFakeTimers();
  for (const call of [authorize, refresh, revoke]) call.mockReset();
  isReachable.mockResolvedValue(true);
  revoke.mockResolvedValue();
  await secureStore.remove(ACCESS_TOKEN_KEY);
  await secureStore.remove(REFRESH_TOKEN_KEY);
  tools = new OpenIdConnectTools();
  signOuts = 0;
  listen();
});

test.each([
  { validity: 11, refreshes: 0, status: 'SUCCESS_NO_REFRESH' },
  { validity: 10, refreshes: 1, status: 'SUCCESS' },
  { validity: -60, refreshes: 1, status: 'SUCCESS' },
])('a token valid for $validity s: $status', async ({ validity, refreshes, status }) => {
  await signIn(createToken(validity));
  refresh.mockResolvedValue({ accessToken: createToken(3600) });
  expect(await tools.refreshAccessTokenIfNeeded()).toBe(status);
  expect(refresh).toHaveBeenCalledTimes(refreshes);
});

test('refreshes by itself five seconds before the token ends', async () => {
  await signIn(createToken(3600));
  refresh.mockResolvedValue({ accessToken: createToken(7200) });
  await jest.advanceTimersByTimeAsync(3594_000);
  expect(refresh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2_000);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('a provider of tokens without an end is not asked without pause', async () => {
  await signIn('opaque');
  refresh.mockResolvedValue({ accessToken: 'opaque' });
  await tools.refreshAccessTokenIfNeeded();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(console).toHaveWarned('Unable to parse token!');
});

test('nobody waits long for a silent provider, and its late answer counts', async () => {
  await signIn(createToken(0));
  const provider = answerLater();
  const status = tools.refreshAccessToken();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await status).toBe('NETWORK_ERROR');
  const nextCall = tools.refreshAccessToken();
  const token = createToken(3600);
  provider.answer(token);
  expect(await nextCall).toBe('SUCCESS');
  expect(await tools.getAccessToken()).toBe(token);
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('SUCCESS_NO_REFRESH');
});

test('each refresh token is used once, by all who need it at the same time', async () => {
  await signIn(createToken(0), 'first');
  refresh.mockResolvedValueOnce({ accessToken: createToken(0), refreshToken: 'second' });
  await Promise.all([tools.refreshAccessToken(), tools.refreshAccessTokenIfNeeded()]);
  refresh.mockResolvedValueOnce({ accessToken: createToken(3600) });
  await tools.refreshAccessToken();
  expect(refresh.mock.calls.map(([{ refreshToken }]) => refreshToken)).toEqual(['first', 'second']);
  expect(await secureStore.get(REFRESH_TOKEN_KEY)).toBe('second');
});

test('a rejected refresh token signs out once for each sign-in', async () => {
  refresh.mockRejectedValue(rejection);
  await signIn();
  await Promise.all([tools.refreshAccessToken(), tools.refreshAccessToken()]);
  expect(signOuts).toBe(1);
  expect(await tools.getAccessToken()).toBeNull();
  await signIn();
  expect(await tools.refreshAccessToken()).toBe('NOT_AUTHENTICATED');
  expect(signOuts).toBe(2);
});

test('a sign-in that would not last has failed, and leaves the session as it was', async () => {
  await signIn(undefined, 'kept');
  authorize.mockResolvedValueOnce({ accessToken: createToken(3600), additionalParameters: {} });
  expect(await tools.authorize(request)).toEqual({ status: 'FAILURE' });
  expect(await tools.retrieveRefreshToken()).toBe('kept');
  expect(console).toHaveWarned('no refresh token');
});

test('a refresh that ends after the sign-out stores nothing', async () => {
  await signIn();
  const provider = answerLater();
  const status = tools.refreshAccessToken();
  await jest.advanceTimersByTimeAsync(0);
  await tools.logout(true);
  provider.answer(createToken(3600));
  expect(await status).toBe('NOT_AUTHENTICATED');
  expect(await tools.getAccessToken()).toBeNull();
});

test.each(['answered', 'rejected'])(
  'a refresh of the old session, %s after a new sign-in, leaves the new one alone',
  async (outcome) => {
    await signIn(createToken(3600), 'old');
    const provider = answerLater();
    const status = tools.refreshAccessToken();
    await jest.advanceTimersByTimeAsync(0);
    const token = createToken(3600);
    await signIn(token, 'new');
    if (outcome === 'answered') provider.answer('old');
    else provider.refuse(rejection);
    await status;
    expect(await tools.getAccessToken()).toBe(token);
    expect(await tools.retrieveRefreshToken()).toBe('new');
    expect(signOuts).toBe(0);
  },
);

test('once withdrawn, the tokens serve the farewell but no other start', async () => {
  await signIn(createToken(0));
  await tools.removeStoredTokens();
  const token = createToken(3600);
  refresh.mockResolvedValue({ accessToken: token, refreshToken: 'next' });
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('SUCCESS');
  expect(await tools.getAccessToken()).toBe(token);
  expect(await secureStore.get(REFRESH_TOKEN_KEY)).toBeNull();
  expect(await new OpenIdConnectTools().refreshAccessTokenIfNeeded()).toBe('NOT_AUTHENTICATED');
  await tools.logout(true);
  expect(revoke).toHaveBeenLastCalledWith(expect.objectContaining({ token: 'next' }));
  expect(await tools.getAccessToken()).toBeNull();
});

test('a sign-out waits for ever neither for the provider nor for the phone', async () => {
  await signIn();
  isReachable.mockResolvedValue(false);
  revoke.mockReturnValue(new Promise(() => undefined));
  const remove = jest.spyOn(secureStore, 'remove').mockReturnValue(new Promise(() => undefined));
  const signOut = tools.logout(true);
  await jest.advanceTimersByTimeAsync(8000);
  await signOut;
  remove.mockRestore();
  revoke.mockResolvedValue();
  expect(signOuts).toBe(1);
  expect(await tools.retrieveRefreshToken()).toBeNull();
  // Tokens that the phone failed to delete are ignored.
  expect(await new OpenIdConnectTools().refreshAccessTokenIfNeeded()).toBe('NOT_AUTHENTICATED');
  expect(console).toHaveWarned('The provider does not answer');
  expect(console).toHaveWarned('could not be deleted');
});

test('a token that the phone fails to store is used, and stored with the next one', async () => {
  const store = jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('locked'));
  await signIn(createToken(0), 'kept');
  store.mockRestore();
  refresh.mockResolvedValue({ accessToken: createToken(3600) });
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('SUCCESS');
  expect(await secureStore.get(REFRESH_TOKEN_KEY)).toBe('kept');
  expect(console).toHaveWarned('could not be stored');
});

test('tokens left by an earlier installation are revoked and deleted', async () => {
  const plainStore = jest.requireMock('@react-native-async-storage/async-storage');
  await plainStore.clear();
  await secureStore.set(REFRESH_TOKEN_KEY, 'leftover');
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('NOT_AUTHENTICATED');
  expect(revoke).toHaveBeenCalledWith(expect.objectContaining({ token: 'leftover' }));
  expect(await tools.retrieveRefreshToken()).toBeNull();
  expect(refresh).not.toHaveBeenCalled();
});

test('a phone whose clock is hours ahead asks for a token as often as any other', async () => {
  refresh.mockImplementation(async () => ({
    accessToken: createToken(3600, Date.now() - 5 * 3600_000),
    lifetime: 3600,
  }));
  await signIn();
  await tools.refreshAccessToken();
  await jest.advanceTimersByTimeAsync(3 * 3600_000);
  expect(refresh).toHaveBeenCalledTimes(4);
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('SUCCESS_NO_REFRESH');
});
