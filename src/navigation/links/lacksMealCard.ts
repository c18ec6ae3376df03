import type { ApolloClient } from '@apollo/client';

import { CURRENT_USER } from '@/core/session';

/** A cached "no" is checked with the gateway: the user may have got their first card since. */
export async function lacksMealCard(client: ApolloClient): Promise<boolean> {
  for (const fetchPolicy of ['cache-first', 'network-only'] as const) {
    const { data } = await client.query({ query: CURRENT_USER, fetchPolicy });
    if (data?.authenticatedUser?.foodIsUserWalletExists !== false) return false;
  }
  return true;
}
