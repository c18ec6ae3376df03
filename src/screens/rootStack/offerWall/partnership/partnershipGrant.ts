import { isFullyLoaded } from '@/core/gateway';
import type { CompanyGrant } from '@/data/shops';

import { hasEnded, isExhausted } from '../grants/companyGrant';

/** The first usable grant, else a used-up one, which tells why. Skips ended and unread grants. */
export function choosePartnershipGrant(
  grants: readonly CompanyGrant[],
  now: number,
): CompanyGrant | undefined {
  const running = grants.filter(
    (grant) =>
      isFullyLoaded([grant.endDate, grant.used, grant.companyUsed]) && !hasEnded(grant, now),
  );
  return running.find((grant) => !isExhausted(grant)) ?? running[0];
}
