import type { CompanyGrant } from '@/data/shops';
import { isDateExpired, isToday } from '@/shared/format';

export const isExhausted = ({ used, companyUsed }: CompanyGrant) => Boolean(used || companyUsed);

/** The grant that the user can still use; else one that tells why there is none left. */
export function choosePartnershipGrant(grants: readonly CompanyGrant[]): CompanyGrant | undefined {
  const running = grants.filter(
    ({ endDate }) => !endDate || isToday(endDate) || !isDateExpired(endDate),
  );
  return running.find((grant) => !isExhausted(grant)) ?? running[0];
}
