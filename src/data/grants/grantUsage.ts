import { isFullyLoaded } from '@/core/gateway';

import type { DetailedSituation } from './types';

/** `perk` is undefined if it could not be read. */
type Grant = Partial<Pick<DetailedSituation, 'perk'>> | null | undefined;
type Amounts = readonly { key: string | null; value: number | null }[] | null | undefined;

/** The value for the given child; without a child, the household's. */
const findFor = (amounts: Amounts, childId: string | null | undefined) =>
  (childId ? amounts?.find(({ key }) => key === childId) : amounts?.[0])?.value;

/** Euros already used of a grant; undefined if that could not be read. */
export function getUsedAmount(
  grant: Grant,
  childId: string | null | undefined,
): number | undefined {
  const usage = grant?.perk?.utilisation;
  const amounts = usage && usage.estimatedAmountConsumed;
  return isFullyLoaded(amounts) ? (findFor(amounts, childId) ?? 0) : undefined;
}

/** Tickets that can still be requested; nullish if there is no limit. */
export const getTicketAllowance = (grant: Grant, childId: string | null | undefined) =>
  findFor(grant?.perk?.utilisation?.remainingAmount, childId);
