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
  const { deleteBankingCards } = await mutate(client, DELETE_BANKING_CARDS, {
    bankingCardIds: [id],
  });
  if (!deleteBankingCards?.length) throw new RefusedError('No card was deleted');
  await refresh(client, CURRENT_USER);
}
