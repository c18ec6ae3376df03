import { useCustomQuery } from '@/core/gateway';
import { GET_HAS_BANK_DETAILS, GET_SITUATION_BY_ID, type DetailedSituation } from '@/data/grants';
import { PacPerkType } from '@/graphql/schema';
import type { Loadable } from '@/shared/page';

import type { HasBankDetails } from '../rules/availability';

type GrantDetail = {
  /** Null when the employer publishes no such grant. */
  situation: DetailedSituation | null | undefined;
  hasBankDetails: HasBankDetails;
};

/** A grant and, where money would be refunded, whether there is an account for it. */
export function useGrantDetail(perkId: string, organizationId: string): Loadable<GrantDetail> {
  const grant = useCustomQuery(GET_SITUATION_BY_ID, { variables: { perkId, organizationId } });
  const situation = grant.data?.organization?.situation;
  const isRefund = situation?.perk.type === PacPerkType.Reimbursement;
  const bank = useCustomQuery(GET_HAS_BANK_DETAILS, { skip: !isRefund });
  const isKnown = grant.data && (!isRefund || bank.data);
  return {
    data: isKnown
      ? { situation, hasBankDetails: bank.data?.authenticatedUser?.hasBankDetails }
      : undefined,
    loading: grant.loading || bank.loading,
    error: grant.error ?? bank.error,
    refetch: () => Promise.all([grant.refetch(), isRefund && bank.refetch()]),
  };
}
