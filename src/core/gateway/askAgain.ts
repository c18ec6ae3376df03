import type { ApolloClient, ObservableQuery } from '@apollo/client';

const hasFailed = (query: ObservableQuery) => query.getCurrentResult().error !== undefined;

/**
 * Large answers, such as catalogues and documents, have a time limit of their own. Only their pages read
 * them.
 */
const isSmall = (query: ObservableQuery) => query.options.context?.timeLimit === undefined;

/** Reads again what the open screens show, or only what has failed. Until it comes, they stay as they are. */
export function askAgain(client: ApolloClient, what: 'all' | 'failed') {
  for (const query of client.getObservableQueries()) {
    // The screens show the failure themselves.
    if (hasFailed(query) || (what === 'all' && isSmall(query))) query.refetch().catch(() => {});
  }
}
