import type { ApolloClient } from '@apollo/client';

import { refresh } from '@/core/gateway';

import { GET_AUTHENTICATED_USER_SITUATIONS, GET_SITUATION_BY_ID } from './documents';
import {
  allRequests,
  GET_REQUEST_SITUATION_BY_ID,
  GET_SUBVENTIONS_SEARCH,
  GET_SUBVENTIONS_SEARCH_REQUESTS_STATUS,
  pendingRequests,
} from './requestDocuments';

/**
 * Refetches what a new or cancelled request affects: the grant, the list of grants, the user's
 * requests and the pending count. Call it even if the outcome is unknown.
 */
export async function refreshGrants(
  client: ApolloClient,
  grant: { perkId: string; organizationId: string },
): Promise<void> {
  await Promise.all([
    refresh(client, GET_SITUATION_BY_ID, grant),
    refresh(client, GET_REQUEST_SITUATION_BY_ID, grant),
    refresh(client, GET_AUTHENTICATED_USER_SITUATIONS),
    refresh(client, GET_SUBVENTIONS_SEARCH, allRequests),
    refresh(client, GET_SUBVENTIONS_SEARCH_REQUESTS_STATUS, pendingRequests),
  ]);
}
