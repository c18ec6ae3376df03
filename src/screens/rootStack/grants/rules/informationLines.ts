import type { GrantSituation } from '@/data/grants';
import { PacPerkType } from '@/graphql/schema';
import type { I18n } from '@/i18n';
import { formatMoney, formatShare, isPositive } from '@/shared/format';

import {
  getAmountLeft,
  getRefundRule,
  hasCompleteData,
  isAdvantageWithAmount,
  isTicketGrant,
  toEuros,
} from './amounts';
import { hasLiveRequest, showAddRibCta, type HasBankDetails } from './availability';
import {
  getApplicableSegment,
  getEligibleChildren,
  isForChildren,
  type EligibleChild,
} from './beneficiaries';
import { isOutOfStock, isTicketingOrEventOutOfStock } from './tickets';

type InformationLine = {
  firstLabel: string;
  secondLabel: string;
  /** Nothing is left for this child. */
  consumed?: boolean;
};

/** The share that the employer pays, if there is one. */
function describeShare(i18n: I18n, situation: GrantSituation): string | undefined {
  const { maxQuantity, remainingStock, type } = situation.perk;
  const segment = getApplicableSegment(situation.perHome?.eligibleSegments);

  if (type === PacPerkType.Reimbursement) {
    const { percentage, ceiling } = getRefundRule(segment);
    if (!percentage) return undefined;
    return i18n.t(
      'mySubventionsDetailScreen.reimbursementDetailInformation.informationPercentageText',
      {
        percentage: formatShare(percentage * 100),
        amount: ceiling,
      },
    );
  }

  const paymentRule = segment?.paymentRule;
  if (!paymentRule?.supportedPercentage) return undefined;
  const percentage = formatShare(paymentRule.supportedPercentage);
  if (type === PacPerkType.Ancv) {
    return i18n.t('mySubventionsDetailScreen.ancvDetailInformation.informationPercentageText', {
      percentage,
    });
  }
  const hasTickets = remainingStock && maxQuantity && !isTicketingOrEventOutOfStock(situation);
  if (!isTicketGrant(type) || !hasTickets) return undefined;
  return paymentRule.supportedPercentage === 100
    ? i18n.t('mySubventionsDetailScreen.ticketingDetailInformation.informationAdvantageInCharge', {
        percentage,
      })
    : i18n.t('mySubventionsDetailScreen.ticketingDetailInformation.informationPercentageText', {
        percentage,
        amount: formatMoney(toEuros(paymentRule.amount)) ?? '',
      });
}

type ChildStatus = Omit<InformationLine, 'firstLabel'>;

function describeChildTickets(
  i18n: I18n,
  situation: GrantSituation,
  { child }: EligibleChild,
): ChildStatus {
  const { maxQuantity, utilisation } = situation.perk;
  const id = child.rightsOwner?.id;
  const value = utilisation?.remainingAmount?.find(({ key }) => key === id)?.value ?? undefined;
  const nothingLeft = i18n.t('mySubventionsDetailScreen.noLeftAmountStatus');

  if (maxQuantity && value === 0) return { secondLabel: nothingLeft, consumed: true };
  if (maxQuantity && value !== undefined) {
    const secondLabel =
      value === 1
        ? i18n.t('mySubventionsDetailScreen.pastRequestTicketQuantity', { value })
        : i18n.t('mySubventionsDetailScreen.pastRequestTicketQuantities', { value });
    return { secondLabel, consumed: false };
  }
  if (value && isOutOfStock(situation)) {
    const secondLabel = hasLiveRequest(situation, id)
      ? nothingLeft
      : i18n.t('mySubventionsDetailScreen.outOfStock');
    return { secondLabel, consumed: true };
  }
  return {
    secondLabel: i18n.t('mySubventionsDetailScreen.ticketingDetailInformation.labelAvailable'),
    consumed: false,
  };
}

function describeChild(
  i18n: I18n,
  situation: GrantSituation,
  eligibleChild: EligibleChild,
): ChildStatus | undefined {
  const { multiUsage, type } = situation.perk;
  if (isTicketGrant(type)) return describeChildTickets(i18n, situation, eligibleChild);
  const hasAmountType = isAdvantageWithAmount(type);
  if (!hasAmountType && type !== PacPerkType.Other) return undefined;

  const left = getAmountLeft(situation, eligibleChild.childIndex);
  const isRequested = !multiUsage && hasLiveRequest(situation, eligibleChild.child.rightsOwner?.id);
  if (isRequested || (hasAmountType && !isPositive(left))) {
    const secondLabel = i18n.t('mySubventionsDetailScreen.reimbursementDetailInformation.empty');
    return { secondLabel, consumed: true };
  }
  const secondLabel = hasAmountType
    ? `${formatMoney(left)} ${i18n.t('mySubventionsDetailScreen.reimbursementDetailInformation.leftAmountLabel')}`
    : i18n.t('mySubventionsDetailScreen.reimbursementDetailInformation.labelAvailable');
  return { secondLabel, consumed: false };
}

/** The employer's share for a household, or what is left for each child. */
export function getMySubventionDetailInformation(
  i18n: I18n,
  situation: GrantSituation,
  hasBankDetails?: HasBankDetails,
): InformationLine[] {
  if (!hasCompleteData(situation) || showAddRibCta(situation, hasBankDetails)) return [];
  if (!isForChildren(situation)) {
    const secondLabel = describeShare(i18n, situation);
    return secondLabel ? [{ firstLabel: '💸', secondLabel }] : [];
  }
  return (getEligibleChildren(situation) ?? []).flatMap((eligibleChild) => {
    const status = describeChild(i18n, situation, eligibleChild);
    const firstname = eligibleChild.child.rightsOwner?.firstname ?? '';
    const firstLabel = i18n.t(
      'mySubventionsDetailScreen.reimbursementDetailInformation.childLabel',
      { firstname },
    );
    return status ? [{ firstLabel, ...status }] : [];
  });
}
