import { useCustomQuery } from '@/core/gateway';
import { GET_HAS_BANK_DETAILS, GET_SITUATION_BY_ID, type DetailedSituation } from '@/data/grants';
import { PacPerkType } from '@/graphql/schema';
import type { Loadable } from '@/shared/page';

import type { HasBankDetails } from '../rules/availability';
import { isRead } from '../rules/eligibility';

type GrantDetail = {
  /** Null when the employer publishes no such grant. */
  situation: DetailedSituation | null | undefined;
  hasBankDetails: HasBankDetails;
};

/** A grant and, for refunds, whether the user has bank details. */
export function useGrantDetail(perkId: string, organizationId: string) {
  const grant = useCustomQuery(GET_SITUATION_BY_ID, { variables: { perkId, organizationId } });
  const response = grant.data?.organization?.situation;
  const situation = response && isRead(response) ? response : null;
  const isRefund = situation?.perk.type === PacPerkType.Reimbursement;
  const bank = useCustomQuery(GET_HAS_BANK_DETAILS, { skip: !isRefund });
  const hasBankDetails = bank.data?.authenticatedUser?.hasBankDetails;
  const isSettled = grant.data && (!isRefund || bank.data || !bank.loading);
  const detail: Loadable<GrantDetail> = {
    data: isSettled ? { situation, hasBankDetails } : undefined,
    loading: grant.loading || bank.loading,
    error: grant.error,
    refetch: () => Promise.all([grant.refetch(), isRefund && bank.refetch()]),
  };
  return { ...detail, isBankUnknown: isRefund && typeof hasBankDetails !== 'boolean' };
}
