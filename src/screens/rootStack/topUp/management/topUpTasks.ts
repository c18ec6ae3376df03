import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { mutateIdempotently, type MutationClient } from '@/core/gateway';
import { fetchTopUp, GET_INFORMATIONS_TOP_UP, type TopUpInformations } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';
import { TopupStatusEnum } from '@/graphql/schema';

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

/** Updates the cache with an accepted change, so that every screen shows it immediately. */
function updateCachedTopUp(
  { cache }: ApolloClient,
  beneficiaryId: string,
  status: TopupStatusEnum,
  changes?: Pick<TopUpInformations, 'tokenizedCards'>,
) {
  cache.updateQuery({ query: GET_INFORMATIONS_TOP_UP, variables: { beneficiaryId } }, (data) => {
    const cached = data?.informationsTopUp;
    const topupStatusEnum = { ...cached?.topupStatusEnum, status };
    return cached && { informationsTopUp: { ...cached, ...changes, topupStatusEnum } };
  });
}

type StatusChange = { beneficiaryId: string; status: TopupStatusEnum };

export async function updateTopUpStatus(
  client: MutationClient,
  { beneficiaryId, status }: StatusChange,
) {
  const variables = { beneficiaryId, queryInput: { status } };
  await mutateIdempotently(client, UPDATE_STATUS_TOP_UP, variables, {
    done: (response) => response.updateStatusTopUp,
    find: async () => (await fetchTopUp(client, beneficiaryId)).topupStatusEnum?.status === status,
  });
  updateCachedTopUp(client, beneficiaryId, status);
}

/** Removes every linked bank card, which also turns the top-up off. */
export async function deleteCards(client: MutationClient, beneficiaryId: string) {
  await mutateIdempotently(
    client,
    DELETE_TOKENIZED_CARDS,
    { beneficiaryId },
    {
      done: (response) => response.deleteTokenizedCards,
      find: async () => !(await fetchTopUp(client, beneficiaryId)).tokenizedCards?.length,
    },
  );
  updateCachedTopUp(client, beneficiaryId, TopupStatusEnum.Deactivated, { tokenizedCards: [] });
  void track('removeCreditcard');
}
