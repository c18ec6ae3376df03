import { MUTATION_TIMEOUT } from '@/core/gateway/timeouts';
import { withTimeout } from '@/core/withTimeout';

export const TOKENIZATION_TIMEOUT = 30_000;
/** Includes tokenizing a new card. */
export const PAYMENT_TIMEOUT = TOKENIZATION_TIMEOUT + MUTATION_TIMEOUT;

/** Apollo context of a request that can be aborted on its own. */
type AbortableContext = { fetchOptions: { signal: AbortSignal }; queryDeduplication: false };

/**
 * Aborts a request that takes too long. An order that arrives after the app has given up on it
 * would still be charged, and a status query that hangs would stall the polling.
 */
export async function abortAfterTimeout<Result extends object>(
  milliseconds: number,
  send: (context: AbortableContext) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
  const context = {
    fetchOptions: { signal: controller.signal },
    queryDeduplication: false,
  } as const;
  const result = await withTimeout(send(context), milliseconds, null);
  if (result) return result;
  controller.abort();
  throw new Error(`The gateway did not respond within ${milliseconds / 1000} seconds.`);
}
