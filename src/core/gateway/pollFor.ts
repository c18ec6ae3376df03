import { resendActiveQueries } from './queryLinks';
import { OUTCOME_TIMEOUT } from './timeouts';

/** The outcome of a mutation is unknown: no response came, and looking it up didn't settle it. */
export class UnknownOutcomeError extends Error {
  override name = 'UnknownOutcomeError';
  /** The mutation is idempotent, so the user may retry at once. */
  readonly canRetry: boolean;
  /** After this time, the gateway will no longer carry it out. */
  readonly deadline: number;

  constructor(canRetry: boolean, cause?: unknown, deadline = 0) {
    super('The outcome of the mutation is unknown', { cause });
    this.canRetry = canRetry;
    this.deadline = deadline;
  }
}

const MIN_DELAY = 1000;
const MAX_DELAY = 4000;

/**
 * Polls for the effect of a mutation. Returns undefined if there is none by `deadline`,
 * after which there can be none. Throws if that is still open at `timeoutAt`, when the user
 * stops waiting.
 */
export async function pollFor<Found>(
  read: () => Promise<Found>,
  deadline: number,
  timeoutAt = Date.now() + OUTCOME_TIMEOUT,
): Promise<Found | undefined> {
  const startedAt = Date.now();
  for (let delay = MIN_DELAY; ; delay = Math.min(2 * delay, MAX_DELAY)) {
    const now = Date.now();
    // After the phone's clock was set back, `timeoutAt` might never come.
    const isLast = now >= timeoutAt || now < startedAt;
    try {
      const found = await read();
      if (found) {
        // Queries in flight may return data from before the change.
        resendActiveQueries();
        return found;
      }
      if (now >= deadline) return undefined;
      if (isLast) throw new Error('The mutation may still be carried out');
    } catch (error) {
      if (isLast) throw error;
    }
    await new Promise((resolve) => setTimeout(resolve, delay));
  }
}
