import { ApolloClient, ApolloLink, gql, InMemoryCache, NetworkStatus } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { throwError } from 'rxjs';

import { judgeConnectivity, type Observation } from './judgeConnectivity';

const answered = (code: string): Observation => ({
  networkStatus: NetworkStatus.error,
  error: new CombinedGraphQLErrors({ errors: [{ message: code, extensions: { code } }] }),
});
const ready: Observation = { networkStatus: NetworkStatus.ready };
const loading: Observation = { networkStatus: NetworkStatus.loading };
const unreached: Observation = { networkStatus: NetworkStatus.error };

beforeAll(async () => {
  const link = new ApolloLink(() => throwError(() => new TypeError('cut')));
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const query = gql('{ authenticatedUser { id } }');
  unreached.error = await client.query({ query }).catch((error: unknown) => error);
});

test.each([
  ['one healthy query does not hide the failure of another', [ready, unreached], 'NETWORK_ERROR'],
  [
    'an expired session counts before a healthy query',
    [ready, answered('UNAUTHENTICATED')],
    'AUTH_ERROR',
  ],
  ['a refusal comes from a gateway that answers', [answered('INTERNAL')], 'AVAILABLE'],
  ['nothing has answered yet', [loading], 'UNKNOWN'],
])('%s', (_title, observations, state) => {
  const surroundings = { apiHaveProblem: false, isOffline: false, current: 'UNKNOWN' } as const;
  expect(judgeConnectivity(observations, surroundings)).toBe(state);
});

test('a declared problem counts before everything, then the missing network', () => {
  const current = 'AVAILABLE';
  expect(judgeConnectivity([ready], { apiHaveProblem: true, isOffline: true, current })).toBe(
    'API_PROBLEM',
  );
  expect(judgeConnectivity([ready], { apiHaveProblem: false, isOffline: true, current })).toBe(
    'NETWORK_ERROR',
  );
});
