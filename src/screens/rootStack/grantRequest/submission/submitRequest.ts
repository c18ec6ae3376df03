import { isOutcomeUncertain, type MutationClient } from '@/core/gateway';
import {
  createRequest,
  type CreatedRequest,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';
import { storeDocuments } from '@/shared/upload';

/** Sends the request after its documents. Null if refused; throws if the outcome is unknown. */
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
