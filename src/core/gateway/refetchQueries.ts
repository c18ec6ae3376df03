import type { ApolloClient, ObservableQuery } from '@apollo/client';

const hasError = (query: ObservableQuery) => query.getCurrentResult().error !== undefined;

/**
 * Queries for large data, such as catalogues and documents, set their own `timeLimit`. Unless they
 * have failed, only their pages refetch them.
 */
const isSmall = (query: ObservableQuery) => query.options.context?.timeLimit === undefined;

/** Refetches the active queries, or only those that failed. Screens keep their data meanwhile. */
export function refetchQueries(client: ApolloClient, what: 'all' | 'failed') {
  for (const query of client.getObservableQueries()) {
    // The screens show the failure themselves.
    if (hasError(query) || (what === 'all' && isSmall(query))) query.refetch().catch(() => {});
  }
}
