import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { graphql } from '@/graphql/graphql';

const DELETE_BANKING_CARDS = graphql(`
  mutation DeleteBankingCards($bankingCardIds: [Long!]!) {
    deleteBankingCards(bankingCardIds: $bankingCardIds)
  }
`);

/** Takes one stored bank card off the account. */
export async function deleteBankingCard(client: ApolloClient, { id }: { id: number }) {
  /** A card that has gone was deleted, though the answer got lost. */
  async function findAnswer() {
    const { data } = await client.query({ query: CURRENT_USER, fetchPolicy: 'network-only' });
    const cards = data?.authenticatedUser?.bankingCards;
    return !cards || cards.some((card) => card.id === id)
      ? undefined
      : { deleteBankingCards: [id] };
  }
  const once = { name: `the deletion of bank card ${id}`, findAnswer };
  const variables = { bankingCardIds: [id] };
  const { deleteBankingCards } = await mutate(client, DELETE_BANKING_CARDS, variables, once);
  await refresh(client, CURRENT_USER);
  if (!deleteBankingCards?.length) throw new RefusedError('No card was deleted');
}
