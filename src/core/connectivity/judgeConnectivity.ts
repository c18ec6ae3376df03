import { NetworkStatus } from '@apollo/client';

import { ErrorType } from '@/graphql/schema';

import { isApiError, isNetworkError } from '../gateway/errors';
import type { GraphqlConnectivityStates } from '../records';

/** The state of one query. */
export type Observation = { networkStatus: NetworkStatus; error?: unknown };

type Surroundings = {
  apiHaveProblem: boolean;
  isOffline: boolean;
  current: GraphqlConnectivityStates;
};

function judge({ networkStatus, error }: Observation): GraphqlConnectivityStates | null {
  if (networkStatus === NetworkStatus.ready) return 'AVAILABLE';
  if (networkStatus !== NetworkStatus.error || !error) return null;
  if (isNetworkError(error)) return 'NETWORK_ERROR';
  // An error response still proves that the gateway is reachable.
  return isApiError(error, ErrorType.Unauthenticated) ? 'AUTH_ERROR' : 'AVAILABLE';
}

/** One verdict for all queries: the worst state wins. */
export function judgeConnectivity(
  observations: readonly Observation[],
  { apiHaveProblem, isOffline, current }: Surroundings,
): GraphqlConnectivityStates {
  if (apiHaveProblem) return 'API_PROBLEM';
  if (isOffline) return 'NETWORK_ERROR';
  const verdicts = observations.map(judge);
  const worstFirst = ['NETWORK_ERROR', 'AUTH_ERROR', 'AVAILABLE'] as const;
  return worstFirst.find((state) => verdicts.includes(state)) ?? current;
}
