import { UpsellStatus } from '@/data/purchase/UpsellStatus';

import type { FailureStatus } from './purchase';

const refusals = new Map<string, FailureStatus>([
  ['17002', UpsellStatus.FUND_UNAVAILABLE],
  ['17005', UpsellStatus.FAILED_ALREADY_BAG],
]);

/** What the gateway means by the number of a refusal, where the app has a page for it. */
export const judgeRefusal = (code: unknown): FailureStatus | undefined =>
  refusals.get(String(code));
