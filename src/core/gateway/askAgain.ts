import type { ApolloClient, ObservableQuery } from '@apollo/client';

const hasFailed = (query: ObservableQuery) => query.getCurrentResult().error !== undefined;

/** The great answers, which have more time, are about shops: they are read where they are shown. */
const isSmall = (query: ObservableQuery) => query.options.context?.timeLimit === undefined;

/** Reads anew what the open screens show, or only what could not be read. What is known stays. */
export function askAgain(client: ApolloClient, what: 'all' | 'failed') {
  for (const query of client.getObservableQueries()) {
    // What fails again says so where it shows.
    if (hasFailed(query) || (what === 'all' && isSmall(query))) query.refetch().catch(() => {});
  }
}
