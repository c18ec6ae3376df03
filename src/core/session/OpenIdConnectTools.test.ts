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

/** Lets the test decide when and how the provider responds to the next refresh. */
function holdRefresh() {
  let respond: (tokens: Tokens) => void = () => undefined;
  let reject: (error: Error) => void = () => undefined;
  refresh.mockReturnValueOnce(
    new Promise((resolve, fail) => {
      respond = resolve;
      reject = fail;
    }),
  );
  return { respond: (accessToken: string) => respond({ accessToken }), reject };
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

test('refreshes five seconds before the token expires', async () => {
  await signIn(createToken(3600));
  refresh.mockResolvedValue({ accessToken: createToken(7200) });
  await jest.advanceTimersByTimeAsync(3594_000);
  expect(refresh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2_000);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('does not refresh in a loop if tokens have no expiry', async () => {
  await signIn('opaque');
  refresh.mockResolvedValue({ accessToken: 'opaque' });
  await tools.refreshAccessTokenIfNeeded();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(console).toHaveWarned('Unable to parse token!');
});

test('stops waiting for a slow provider, but uses its late response', async () => {
  await signIn(createToken(0));
  const provider = holdRefresh();
  const status = tools.refreshAccessToken();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await status).toBe('NETWORK_ERROR');
  const nextCall = tools.refreshAccessToken();
  const token = createToken(3600);
  provider.respond(token);
  expect(await nextCall).toBe('SUCCESS');
  expect(await tools.getAccessToken()).toBe(token);
  expect(await tools.refreshAccessTokenIfNeeded()).toBe('SUCCESS_NO_REFRESH');
});

test('uses each refresh token once, even for concurrent calls', async () => {
  await signIn(createToken(0), 'first');
  refresh.mockResolvedValueOnce({ accessToken: createToken(0), refreshToken: 'second' });
  await Promise.all([tools.refreshAccessToken(), tools.refreshAccessTokenIfNeeded()]);
  refresh.mockResolvedValueOnce({ accessToken: createToken(3600) });
  await tools.refreshAccessToken();
  expect(refresh.mock.calls.map(([{ refreshToken }]) => refreshToken)).toEqual(['first', 'second']);
  expect(await secureStore.get(REFRESH_TOKEN_KEY)).toBe('second');
});

test('a rejected refresh token signs out once per sign-in', async () => {
  refresh.mockRejectedValue(rejection);
  await signIn();
  await Promise.all([tools.refreshAccessToken(), tools.refreshAccessToken()]);
  expect(signOuts).toBe(1);
  expect(await tools.getAccessToken()).toBeNull();
  await signIn();
  expect(await tools.refreshAccessToken()).toBe('NOT_AUTHENTICATED');
  expect(signOuts).toBe(2);
});

test('rejects a sign-in without a refresh token and keeps the old session', async () => {
  await signIn(undefined, 'kept');
  authorize.mockResolvedValueOnce({ accessToken: createToken(3600), additionalParameters: {} });
  expect(await tools.authorize(request)).toEqual({ status: 'FAILURE' });
  expect(await tools.retrieveRefreshToken()).toBe('kept');
  expect(console).toHaveWarned('no refresh token');
});

test('discards a refresh that ends after the sign-out', async () => {
  await signIn();
  const provider = holdRefresh();
  const status = tools.refreshAccessToken();
  await jest.advanceTimersByTimeAsync(0);
  await tools.logout(true);
  provider.respond(createToken(3600));
  expect(await status).toBe('NOT_AUTHENTICATED');
  expect(await tools.getAccessToken()).toBeNull();
});

test.each(['completed', 'rejected'])(
  'ignores a refresh of the old session, %s after a new sign-in',
  async (outcome) => {
    await signIn(createToken(3600), 'old');
    const provider = holdRefresh();
    const status = tools.refreshAccessToken();
    await jest.advanceTimersByTimeAsync(0);
    const token = createToken(3600);
    await signIn(token, 'new');
    if (outcome === 'completed') provider.respond('old');
    else provider.reject(rejection);
    await status;
    expect(await tools.getAccessToken()).toBe(token);
    expect(await tools.retrieveRefreshToken()).toBe('new');
    expect(signOuts).toBe(0);
  },
);

test('removed tokens work until the logout, but not after a restart', async () => {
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

test('signs out even if the provider and the secure store hang', async () => {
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
  expect(console).toHaveWarned('The provider did not respond');
  expect(console).toHaveWarned('could not be deleted');
});

test('uses a token that could not be stored and stores it on the next refresh', async () => {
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

test("refreshes at the normal rate if the phone's clock is hours ahead", async () => {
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
