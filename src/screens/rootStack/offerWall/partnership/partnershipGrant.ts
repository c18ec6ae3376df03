import type { CompanyGrant } from '@/data/shops';

import { hasEnded, isExhausted } from '../grants/companyGrant';

/** The grant that the user can still use; else one that tells why there is none left. */
export function choosePartnershipGrant(
  grants: readonly CompanyGrant[],
  now: number,
): CompanyGrant | undefined {
  const running = grants.filter((grant) => !hasEnded(grant, now));
  return running.find((grant) => !isExhausted(grant)) ?? running[0];
}
