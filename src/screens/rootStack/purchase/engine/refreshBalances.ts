import type { ApolloClient } from '@apollo/client';

import { firstPageOf, PURCHASED_CARDS } from '@/data/purchasedCards';
import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets';

/** An order changes what the wallets hold and, when it succeeds, which cards there are. */
export async function refreshBalances(client: ApolloClient): Promise<void> {
  await Promise.all([
    client.query({ query: CURRENT_USER_ENDOWMENTS, fetchPolicy: 'network-only' }),
    client.query({
      query: PURCHASED_CARDS,
      variables: firstPageOf('active'),
      fetchPolicy: 'network-only',
    }),
  ]);
}
