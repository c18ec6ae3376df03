import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { mutate, RefusedError } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';
import type { TopupStatusEnum } from '@/graphql/schema';

export const UPDATE_STATUS_TOP_UP = graphql(`
  mutation updateStatusTopUp($beneficiaryId: ID!, $queryInput: TopUpStatusInput!) {
    updateStatusTopUp(beneficiaryId: $beneficiaryId, queryInput: $queryInput)
  }
`);

export const DELETE_TOKENIZED_CARDS = graphql(`
  mutation deleteTokenizedCards($beneficiaryId: ID!) {
    deleteTokenizedCards(beneficiaryId: $beneficiaryId)
  }
`);

type StatusChange = { beneficiaryId: string; status: TopupStatusEnum };

export async function updateTopUpStatus(
  client: ApolloClient,
  { beneficiaryId, status }: StatusChange,
) {
  const variables = { beneficiaryId, queryInput: { status } };
  const { updateStatusTopUp } = await mutate(client, UPDATE_STATUS_TOP_UP, variables);
  if (!updateStatusTopUp) throw new RefusedError('Error changing status');
}

/** Takes away every linked bank card, and with them the top-up. */
export async function deleteCards(client: ApolloClient, beneficiaryId: string) {
  const { deleteTokenizedCards } = await mutate(client, DELETE_TOKENIZED_CARDS, { beneficiaryId });
  if (!deleteTokenizedCards) throw new RefusedError('The bank card is still linked');
  void track('removeCreditcard');
}
