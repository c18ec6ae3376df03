import type { ApolloClient } from '@apollo/client';

import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION, type SharedDistribution } from './documents';

/** What the user gave away, as the gateway knows it now. Fails when that cannot be read. */
export async function readShares(client: ApolloClient): Promise<readonly SharedDistribution[]> {
  const { data } = await client.query({
    query: GET_USER_DISTRIBUTION,
    variables: ALL_DISTRIBUTIONS,
    fetchPolicy: 'network-only',
  });
  const shares = data?.authenticatedUser?.sharedDistributions?.items;
  if (!shares) throw new Error('What was given away could not be read');
  return shares;
}
