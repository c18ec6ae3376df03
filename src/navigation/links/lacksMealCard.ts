import type { ApolloClient } from '@apollo/client';

import { CURRENT_USER } from '@/core/session';

/** Asks the gateway before it says so: the stored answer may be older than the user's first card. */
export async function lacksMealCard(client: ApolloClient): Promise<boolean> {
  for (const fetchPolicy of ['cache-first', 'network-only'] as const) {
    const { data } = await client.query({ query: CURRENT_USER, fetchPolicy });
    if (data?.authenticatedUser?.foodIsUserWalletExists !== false) return false;
  }
  return true;
}
