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
  try {
    const answer = await mutate(client, DELETE_BANK_DETAILS, {});
    if (!answer.pacDeleteBankDetails) throw new RefusedError('Nothing has been deleted');
  } finally {
    // They may be gone although the answer got lost.
    await refresh(client, CURRENT_USER);
  }
}
