import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { GET_HAS_BANK_DETAILS } from '@/data/grants';
import { graphql } from '@/graphql/graphql';

const UPDATE_BANK_DETAILS = graphql(`
  mutation updateBankDetails($data: PacUpdateBankDetailsInput!) {
    pacUpdateBankDetails(data: $data) {
      ... on GestionError {
        errorCodes
      }
      ... on PacBankDetails {
        bic
        holder
        iban
        userId
      }
    }
  }
`);

export type BankDetails = { holder: string; iban: string; bic: string };

/** Replaces the account to which refunds go; `forGrant` when a grant has been waiting for one. */
export async function saveBankDetails(
  client: ApolloClient,
  data: BankDetails,
  forGrant: boolean,
): Promise<void> {
  const { pacUpdateBankDetails } = await mutate(client, UPDATE_BANK_DETAILS, { data });
  if (!pacUpdateBankDetails) throw new RefusedError('No bank details came back');
  await Promise.all([
    refresh(client, CURRENT_USER),
    forGrant && refresh(client, GET_HAS_BANK_DETAILS),
  ]);
}
