import type { CompanyGrant } from '@/data/shops';
import { isDateExpired, isToday } from '@/shared/format';

/** A grant can be used until its last day is over. */
export const hasEnded = ({ endDate }: Pick<CompanyGrant, 'endDate'>, now: number) =>
  Boolean(endDate) && !isToday(endDate, now) && isDateExpired(endDate, now);

/** Nothing is left of it, for the user or for everybody. */
export const isExhausted = ({ used, companyUsed }: CompanyGrant) => Boolean(used || companyUsed);
