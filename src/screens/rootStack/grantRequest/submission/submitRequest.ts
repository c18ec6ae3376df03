import { isOutcomeUncertain, type MutationClient } from '@/core/gateway';
import {
  createRequest,
  type CreatedRequest,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';
import { storeDocuments } from '@/shared/upload';

/** Stores the documents, then sends the request. Null if refused; throws if it is unclear. */
export async function submitRequest(
  client: MutationClient,
  request: SubventionRequestHandlerInfos,
): Promise<CreatedRequest | null> {
  const attachments = await storeDocuments(client, request.files ?? []);
  return createRequest(client, request, attachments).catch((error: unknown) => {
    if (isOutcomeUncertain(error)) throw error;
    console.warn('No request was created: ', error);
    return null;
  });
}
