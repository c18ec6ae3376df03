import { UpsellStatus } from '@/data/purchase/UpsellStatus';

import type { FailureStatus } from './purchase';

const refusals = new Map<string, FailureStatus>([
  ['17002', UpsellStatus.FUND_UNAVAILABLE],
  ['17005', UpsellStatus.FAILED_ALREADY_BAG],
]);

/** Undefined for error codes that have no error page of their own. */
export const getFailureStatus = (code: unknown): FailureStatus | undefined =>
  refusals.get(String(code));
