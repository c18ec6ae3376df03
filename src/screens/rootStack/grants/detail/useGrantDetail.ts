import { useCustomQuery } from '@/core/gateway';
import { GET_HAS_BANK_DETAILS, GET_SITUATION_BY_ID, type DetailedSituation } from '@/data/grants';
import { PacPerkType } from '@/graphql/schema';
import type { Loadable } from '@/shared/page';

import type { HasBankDetails } from '../rules/availability';
import { hasPerk } from '../rules/eligibility';

type GrantDetail = {
  /** Null if there is no such grant, or if it could not be read. */
  situation: DetailedSituation | null | undefined;
  hasBankDetails: HasBankDetails;
};

/** A grant and, for refunds, whether the user has bank details. */
export function useGrantDetail(perkId: string, organizationId: string) {
  const grant = useCustomQuery(GET_SITUATION_BY_ID, { variables: { perkId, organizationId } });
  const response = grant.data?.organization?.situation;
  const situation = response && hasPerk(response) ? response : null;
  const isRefund = situation?.perk.type === PacPerkType.Reimbursement;
  const bankDetails = useCustomQuery(GET_HAS_BANK_DETAILS, { skip: !isRefund });
  const hasBankDetails = bankDetails.data?.authenticatedUser?.hasBankDetails;
  const isSettled = grant.data && (!isRefund || bankDetails.data || !bankDetails.loading);
  const detail: Loadable<GrantDetail> = {
    data: isSettled ? { situation, hasBankDetails } : undefined,
    loading: grant.loading || bankDetails.loading,
    error: grant.error,
    refetch: () => Promise.all([grant.refetch(), isRefund && bankDetails.refetch()]),
  };
  return { ...detail, areBankDetailsUnknown: isRefund && typeof hasBankDetails !== 'boolean' };
}
