import type { GrantSituation } from '@/data/grants';
import { PacPerkType, PacPerkUtilisationStatus } from '@/graphql/schema';
import { isDateExpired, isPositive } from '@/shared/format';

import {
  getAmountLeft,
  hasAmount,
  hasCompleteData,
  isAdvantageWithAmount,
  isTicketGrant,
} from './amounts';
import { getEligibleChildren, isForChildren, type EligibleChild } from './beneficiaries';
import { isEligible } from './eligibility';
import { getRemainingTickets, isOutOfStock, isTicketingOrEventOutOfStock } from './tickets';

const rejectedOrCancelled: readonly unknown[] = [
  PacPerkUtilisationStatus.Rejected,
  PacPerkUtilisationStatus.Canceled,
];

/** Requests that are neither rejected nor cancelled. */
const getLiveRequests = ({ perk }: GrantSituation) =>
  perk.utilisation?.utilisations?.filter(({ status }) => !rejectedOrCancelled.includes(status)) ??
  [];

export const hasLiveRequest = (situation: GrantSituation, roUuid: string | null | undefined) =>
  getLiveRequests(situation).some((request) => request.roUuid === roUuid);

/** Whether a household has made its only request. `canRequestFor` checks each child instead. */
export const isSubventionExhausted = (situation: GrantSituation) =>
  !isForChildren(situation) && !situation.perk.multiUsage && getLiveRequests(situation).length > 0;

function canRequestFor(situation: GrantSituation, { child, childIndex }: EligibleChild): boolean {
  const { maxQuantity, multiUsage, type, utilisation } = situation.perk;
  const id = child.rightsOwner?.id;
  if (!multiUsage && hasLiveRequest(situation, id)) return false;
  if (isTicketGrant(type) && maxQuantity) {
    return (utilisation?.remainingAmount?.find(({ key }) => key === id)?.value ?? 0) > 0;
  }
  return !isAdvantageWithAmount(type) || isPositive(getAmountLeft(situation, childIndex));
}

/** The children for whom a request may start. */
export const getChildrenAvailableForRequest = (situation: GrantSituation) =>
  (getEligibleChildren(situation) ?? []).filter((eligibleChild) =>
    canRequestFor(situation, eligibleChild),
  );

/** Undefined or null while unknown. */
export type HasBankDetails = boolean | null | undefined;

/** Refunds need bank details. */
export const showAddRibCta = ({ perk }: GrantSituation, hasBankDetails: HasBankDetails) =>
  perk.type === PacPerkType.Reimbursement && hasBankDetails === false;

/** Whether to offer a new request. */
export function showCta(
  situation: GrantSituation,
  now: number,
  hasBankDetails?: HasBankDetails,
): boolean {
  const { endDate, type } = situation.perk;
  if (!hasCompleteData(situation)) return false;
  if (isDateExpired(endDate, now) || isOutOfStock(situation)) return false;
  if (!isEligible(situation) || isSubventionExhausted(situation)) return false;
  if (type === PacPerkType.Reimbursement && hasBankDetails !== true) return false;
  if (isTicketGrant(type) && !getRemainingTickets(situation)?.some((count) => count > 0)) {
    return false;
  }
  if (isForChildren(situation)) return getChildrenAvailableForRequest(situation).length > 0;
  return !isAdvantageWithAmount(type) || hasAmount(situation);
}

/** Whether a request may still start for the household, or for this child. */
export const canStartRequest = (
  situation: GrantSituation,
  now: number,
  hasBankDetails: HasBankDetails,
  roUuid: string | undefined,
) =>
  showCta(situation, now, hasBankDetails) &&
  (!isForChildren(situation) ||
    getChildrenAvailableForRequest(situation).some(
      ({ child }) => child.rightsOwner?.id === roUuid,
    ));

/** Whether to grey out the grant as used up. */
export function disabledDetailItem(
  situation: GrantSituation,
  hasBankDetails?: HasBankDetails,
): boolean {
  const type = situation.perk.type;
  if (!hasCompleteData(situation)) return false;
  if (isSubventionExhausted(situation)) return true;
  if (isTicketGrant(type)) return isTicketingOrEventOutOfStock(situation);
  if (showAddRibCta(situation, hasBankDetails)) return true;
  return isAdvantageWithAmount(type) && !hasAmount(situation);
}
