import type { CompanyGrant } from '@/data/shops';
import { isDateExpired, isToday } from '@/shared/format';

/** The end date is inclusive. */
export const hasEnded = ({ endDate }: Pick<CompanyGrant, 'endDate'>, now: number) =>
  Boolean(endDate) && !isToday(endDate, now) && isDateExpired(endDate, now);

/** Used up, by the user or by the company as a whole. */
export const isExhausted = ({ used, companyUsed }: CompanyGrant) => Boolean(used || companyUsed);
