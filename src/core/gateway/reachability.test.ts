import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { parse } from 'graphql';
import { map, NEVER, throwError, timer } from 'rxjs';

import { appFeaturesVar } from '../state';
import { setLinks } from './links';
import { canSend, setNetworkAvailable } from './reachability';

jest.mock('../session/OpenIdConnectTools', () => {
  const tools = { refreshAccessTokenIfNeeded: jest.fn(), getAccessToken: jest.fn() };
  return { OpenIdConnectTools: { getInstance: () => tools } };
});

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function sendQuery(responses: ApolloLink.RequestHandler) {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([setLinks(), new ApolloLink(responses)]),
  });
  client.query({ query: parse('{ user { id } }') }).catch(() => undefined);
}

/** Number of requests in flight. */
let inFlight = 0;

const hang = (_: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_resolve, reject) => {
    inFlight += 1;
    signal?.addEventListener('abort', () => {
      inFlight -= 1;
      reject(new Error('Aborted'));
    });
  });

test.each([
  ['fails', () => throwError(() => new TypeError('Network request failed'))],
  ['hangs', () => NEVER],
])('goes offline if a request %s, until the gateway is reachable again', async (_, respond) => {
  const gateway = jest
    .spyOn(globalThis, 'fetch')
    .mockRejectedValue(new TypeError('Network request failed'));
  sendQuery(respond);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(appFeaturesVar().isOffline).toBe(true);

  gateway.mockResolvedValue(new Response('Bad request', { status: 400 }));
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(appFeaturesVar().isOffline).toBe(false);
});

test.each([
  [
    'fails',
    () => throwError(() => new TypeError('Network request failed')),
    async () => new Response(null, { status: 502 }),
  ],
  // The check may then be queued behind it.
  ['is slow', () => timer(8000).pipe(map(() => ({ data: { user: null } }))), hang],
])('stays online if one request %s', async (_, respond, ping) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(ping);
  const states: boolean[] = [];
  appFeaturesVar.onNextChange(({ isOffline }) => states.push(isOffline));
  sendQuery(respond);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(states).toEqual([]);
});

test('aborts a check without a response before the next one', async () => {
  const gateway = jest.spyOn(globalThis, 'fetch').mockImplementation(hang);
  sendQuery(() => NEVER);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(appFeaturesVar().isOffline).toBe(true);
  expect(gateway.mock.calls.length).toBeGreaterThan(2);
  expect(inFlight).toBeLessThan(2);

  gateway.mockResolvedValue(new Response());
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(appFeaturesVar().isOffline).toBe(false);
});

test('goes back online even if the phone does not report its network', async () => {
  const gateway = jest
    .spyOn(globalThis, 'fetch')
    .mockRejectedValue(new TypeError('Network request failed'));
  setNetworkAvailable(false);
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect([appFeaturesVar().isOffline, canSend()]).toEqual([true, false]);

  gateway.mockResolvedValue(new Response());
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect([appFeaturesVar().isOffline, canSend()]).toEqual([false, true]);
});
