import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { graphql } from '@/graphql/graphql';

export const DELETE_BANK_DETAILS = graphql(`
  mutation deleteBankDetails {
    pacDeleteBankDetails {
      ... on GestionError {
        errorCodes
      }
      ... on PacEmpty {
        _
      }
    }
  }
`);

export async function deleteBankDetails(client: ApolloClient) {
  async function findAnswer() {
    const { data } = await client.query({ query: CURRENT_USER, fetchPolicy: 'network-only' });
    const user = data?.authenticatedUser;
    const isThere = !user || (user.bankDetails && 'iban' in user.bankDetails);
    return isThere ? undefined : { pacDeleteBankDetails: { _: true } };
  }

  try {
    const once = { name: 'delete bank details', findAnswer };
    const answer = await mutate(client, DELETE_BANK_DETAILS, {}, once);
    if (!answer.pacDeleteBankDetails) throw new RefusedError('Nothing has been deleted');
  } finally {
    await refresh(client, CURRENT_USER);
  }
}
