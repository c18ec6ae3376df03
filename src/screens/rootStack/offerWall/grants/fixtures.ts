import type { CompanyGrant } from '@/data/shops';

/** A grant with defaults, for tests to override. */
export const makeGrant = (overrides: Partial<CompanyGrant>): CompanyGrant => ({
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
  ...overrides,
});
