import {
  mutateIdempotently,
  fetchCompleteList,
  refresh,
  type MutationClient,
} from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { graphql } from '@/graphql/graphql';

const DELETE_BANKING_CARDS = graphql(`
  mutation DeleteBankingCards($bankingCardIds: [Long!]!) {
    deleteBankingCards(bankingCardIds: $bankingCardIds)
  }
`);

export async function deleteBankingCard(client: MutationClient, { id }: { id: number }) {
  await mutateIdempotently(
    client,
    DELETE_BANKING_CARDS,
    { bankingCardIds: [id] },
    {
      queueKey: String(id),
      done: ({ deleteBankingCards }) => Boolean(deleteBankingCards?.length),
      find: async () => {
        const cards = (await fetchCompleteList(client, CURRENT_USER))?.authenticatedUser
          ?.bankingCards;
        if (!cards) throw new Error('The bank cards could not be read');
        return !cards.some((card) => card.id === id);
      },
    },
  );
  await refresh(client, CURRENT_USER);
}
