import type { ApolloClient } from '@apollo/client';

import { fetchCompleteList, refresh, type CreationKind } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { graphql } from '@/graphql/graphql';

import { refreshAmounts } from '../amounts';
import { ALL_DISTRIBUTIONS } from './documents';
import type { Recipient } from './shareDistribution';

/** Selects only what is needed: any other field could fail and take this query down with it. */
const GET_SHARES = graphql(`
  query Shares($request: PageRequest!) {
    authenticatedUser {
      id
      sharedDistributions(request: $request) {
        index
        items {
          id
          amount {
            currency
            value
          }
          receiver {
            id
            email
            lastName
            firstName
          }
          cancellationDate
        }
      }
    }
  }
`);

/** Fetches the amounts that the user has shared. Throws if they could not be read. */
export async function fetchShares(client: ApolloClient, fetchQuery = fetchCompleteList) {
  const data = await fetchQuery(client, GET_SHARES, ALL_DISTRIBUTIONS);
  const shares = data?.authenticatedUser?.sharedDistributions;
  if (shares === undefined) throw new Error('The shared amounts could not be read');
  // Null if the user has never shared anything.
  return shares?.items ?? [];
}

export const getShareFingerprint = ({
  mail,
  sharedAmount,
}: Pick<Recipient, 'mail' | 'sharedAmount'>) => `${mail} ${Number(sharedAmount.value)}`;

const noMoney = { value: '0', currency: 'EUR' };

/** Gifts to others, identified by recipient and amount. */
export const giftCreation: CreationKind<Recipient, Record<string, never>> = {
  name: 'gift',
  read: async (client, _params, fetchQuery) =>
    (await fetchShares(client, fetchQuery)).map(({ id, amount, receiver, cancellationDate }) => {
      const value: Recipient = {
        firstName: receiver?.firstName ?? '',
        lastName: receiver?.lastName ?? '',
        mail: receiver?.email?.toLowerCase() ?? '',
        sharedAmount: amount ? { ...amount, value: String(amount.value) } : noMoney,
      };
      return {
        id: String(id),
        fingerprint: getShareFingerprint(value),
        value,
        isCancelled: Boolean(cancellationDate),
      };
    }),
  refresh: async (client) => {
    await Promise.all([refreshAmounts(client), refresh(client, CURRENT_USER)]);
  },
};
