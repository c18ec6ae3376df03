import type { ApolloClient } from '@apollo/client';

import {
  createRequest,
  subventionRequestHandlerInfosVar as requestVar,
  type CreatedRequest,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';
import { storeDocuments } from '@/shared/upload';

async function create(client: ApolloClient, request: SubventionRequestHandlerInfos) {
  const attachments = await storeDocuments(client, request.files ?? []);
  return createRequest(client, request, attachments).catch((error: unknown) => {
    console.warn('No request was created: ', error);
    return null;
  });
}

/**
 * Sends the request in progress, with the last step's answer, once its documents are stored. It is
 * one request, whoever leaves a step and comes back. Null when the gateway has not taken it.
 */
export async function submitRequest(
  client: ApolloClient,
  changes: SubventionRequestHandlerInfos,
): Promise<CreatedRequest | null> {
  const request = { ...requestVar(), ...changes };
  const creation = request.creation ?? create(client, request);
  requestVar({ ...request, creation });
  let created: CreatedRequest | null = null;
  try {
    created = await creation;
  } finally {
    const current = requestVar();
    if (!created && current?.creation === creation) {
      requestVar({ ...current, creation: undefined });
    }
  }
  return created;
}
