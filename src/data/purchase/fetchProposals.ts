import type { ApolloClient } from '@apollo/client';

import type { VariablesOf } from '@/graphql/graphql';

import { GET_PROPOSALS, type ProposalsResponse } from './documents';

export type ProposalRequest = VariablesOf<typeof GET_PROPOSALS>['request'];

/** Fetches what the gateway would sell for an amount or a choice of tickets, and who pays what. */
export async function fetchProposals(
  client: ApolloClient,
  request: ProposalRequest,
): Promise<ProposalsResponse> {
  const { data } = await client.query({
    query: GET_PROPOSALS,
    variables: { request },
    fetchPolicy: 'no-cache',
  });
  return data?.proposals ?? { error: null, proposals: null };
}
