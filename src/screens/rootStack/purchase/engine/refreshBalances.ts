import type { ApolloClient } from '@apollo/client';

import { firstPageOf, PURCHASED_CARDS } from '@/data/purchasedCards';
import { CURRENT_USER_ENDOWMENTS } from '@/data/wallets';

const PAUSE = 5000;

/**
 * An order changes what the wallets hold and, when it succeeds, which cards there are. Both are asked
 * for until they have come: nothing else would tell the user that the amount on screen is old.
 */
export async function refreshBalances(client: ApolloClient, isWanted: () => boolean) {
  const fetchPolicy = 'network-only';
  while (isWanted()) {
    const answers = await Promise.allSettled([
      client.query({ query: CURRENT_USER_ENDOWMENTS, fetchPolicy }),
      client.query({ query: PURCHASED_CARDS, variables: firstPageOf('active'), fetchPolicy }),
    ]);
    if (answers.every(({ status }) => status === 'fulfilled')) return;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}
