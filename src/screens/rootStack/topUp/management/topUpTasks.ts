import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { change } from '@/core/gateway';
import { readTopUp } from '@/data/mealCard';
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
  await change(client, UPDATE_STATUS_TOP_UP, variables, {
    done: (answer) => answer.updateStatusTopUp,
    find: async () => (await readTopUp(client, beneficiaryId)).topupStatusEnum?.status === status,
  });
}

/** Takes away every linked bank card, and with them the top-up. */
export async function deleteCards(client: ApolloClient, beneficiaryId: string) {
  await change(
    client,
    DELETE_TOKENIZED_CARDS,
    { beneficiaryId },
    {
      done: (answer) => answer.deleteTokenizedCards,
      find: async () => !(await readTopUp(client, beneficiaryId)).tokenizedCards?.length,
    },
  );
  void track('removeCreditcard');
}
