import type { CompanyGrant } from '@/data/shops';

/** A grant of which tests name what matters to them. */
export const createGrant = (known: Partial<CompanyGrant>): CompanyGrant => ({
  id: '1',
  endDate: null,
  used: false,
  companyUsed: false,
  fundedAmountPerUser: null,
  fundedRatio: null,
  labels: [],
  limitCount: null,
  organization: null,
  paidAmountPerUser: null,
  limitAmount: null,
  remainingAmount: null,
  remainingCount: null,
  shops: [],
  ...known,
});
