import { ErrorType } from '@/graphql/schema';

import { isApiError, isNetworkError, isRefused } from './errors';

/** Timeout of a mutation. */
export const MUTATION_TIMEOUT = 60_000;
/** How long the gateway may keep working after the app, or a proxy, has timed out. */
export const GATEWAY_GRACE_PERIOD = 30_000;
/** The same after an error that the gateway itself has returned. */
const ERROR_GRACE_PERIOD = 3000;
/** A request without an effect after this time will never have one. */
export const MUTATION_LIFETIME = MUTATION_TIMEOUT + GATEWAY_GRACE_PERIOD;

/**
 * A press that is still unsent after this time is dropped: the phone was asleep, and the user may
 * have done the same elsewhere since.
 */
export const MAX_SEND_DELAY = 300_000;

/** How long the user waits for an unknown outcome before being told that it is unknown. */
export const OUTCOME_TIMEOUT = 15_000;

/** Until when the gateway may still carry out what was sent at `sentAt` and has just failed. */
export function getMutationDeadline(sentAt: number, failure: unknown): number {
  const now = Date.now();
  if (isRefused(failure)) return now;
  const isLost = isNetworkError(failure) || isApiError(failure, ErrorType.Unavailable);
  if (!isLost) return now + ERROR_GRACE_PERIOD;
  // `sentAt` is in the future if the phone's clock has been set back since.
  return Math.max(Math.min(sentAt, now) + MUTATION_TIMEOUT, now + GATEWAY_GRACE_PERIOD);
}
