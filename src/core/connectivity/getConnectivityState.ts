import { NetworkStatus } from '@apollo/client';

import { ErrorType } from '@/graphql/schema';

import { isApiError, isNetworkError } from '../gateway/errors';
import type { GraphqlConnectivityStates } from '../state';

/** The state of one query. */
export type QueryStatus = { networkStatus: NetworkStatus; error?: unknown };

type ConnectivityContext = {
  apiHaveProblem: boolean;
  isOffline: boolean;
  current: GraphqlConnectivityStates;
};

function toConnectivityState({
  networkStatus,
  error,
}: QueryStatus): GraphqlConnectivityStates | null {
  if (networkStatus === NetworkStatus.ready) return 'AVAILABLE';
  if (networkStatus !== NetworkStatus.error || !error) return null;
  if (isNetworkError(error)) return 'NETWORK_ERROR';
  // An error response still proves that the gateway is reachable.
  return isApiError(error, ErrorType.Unauthenticated) ? 'AUTH_ERROR' : 'AVAILABLE';
}

/** One verdict for all queries: the worst state wins. */
export function getConnectivityState(
  queries: readonly QueryStatus[],
  { apiHaveProblem, isOffline, current }: ConnectivityContext,
): GraphqlConnectivityStates {
  if (apiHaveProblem) return 'API_PROBLEM';
  if (isOffline) return 'NETWORK_ERROR';
  const states = queries.map(toConnectivityState);
  const worstFirst = ['NETWORK_ERROR', 'AUTH_ERROR', 'AVAILABLE'] as const;
  return worstFirst.find((state) => states.includes(state)) ?? current;
}
