import { isFullyLoaded } from '@/core/gateway';
import type { CompanyGrant } from '@/data/shops';

import { hasEnded, isExhausted } from '../grants/companyGrant';

/**
 * The first usable grant or, if there is none, a used-up one, so that the page can say so. Skips
 * grants that have ended or could not be read.
 */
export function choosePartnershipGrant(
  grants: readonly CompanyGrant[],
  now: number,
): CompanyGrant | undefined {
  const current = grants.filter(
    (grant) =>
      isFullyLoaded([grant.endDate, grant.used, grant.companyUsed]) && !hasEnded(grant, now),
  );
  return current.find((grant) => !isExhausted(grant)) ?? current[0];
}
