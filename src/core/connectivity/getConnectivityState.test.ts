import { ApolloClient, ApolloLink, gql, InMemoryCache, NetworkStatus } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { throwError } from 'rxjs';

import { getConnectivityState, type QueryStatus } from './getConnectivityState';

const failedWith = (code: string): QueryStatus => ({
  networkStatus: NetworkStatus.error,
  error: new CombinedGraphQLErrors({ errors: [{ message: code, extensions: { code } }] }),
});
const ready: QueryStatus = { networkStatus: NetworkStatus.ready };
const loading: QueryStatus = { networkStatus: NetworkStatus.loading };
const unreachable: QueryStatus = { networkStatus: NetworkStatus.error };

beforeAll(async () => {
  const link = new ApolloLink(() => throwError(() => new TypeError('Network request failed')));
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const query = gql('{ authenticatedUser { id } }');
  unreachable.error = await client.query({ query }).catch((error: unknown) => error);
});

test.each([
  ['one healthy query does not hide the failure of another', [ready, unreachable], 'NETWORK_ERROR'],
  [
    'an expired session overrides a healthy query',
    [ready, failedWith('UNAUTHENTICATED')],
    'AUTH_ERROR',
  ],
  ['a GraphQL error means the gateway is up', [failedWith('INTERNAL')], 'AVAILABLE'],
  ['no response yet', [loading], 'UNKNOWN'],
])('%s', (_title, queries, state) => {
  const context = { apiHaveProblem: false, isOffline: false, current: 'UNKNOWN' } as const;
  expect(getConnectivityState(queries, context)).toBe(state);
});

test('a declared API problem ranks first, then a missing network', () => {
  const current = 'AVAILABLE';
  expect(getConnectivityState([ready], { apiHaveProblem: true, isOffline: true, current })).toBe(
    'API_PROBLEM',
  );
  expect(getConnectivityState([ready], { apiHaveProblem: false, isOffline: true, current })).toBe(
    'NETWORK_ERROR',
  );
});
