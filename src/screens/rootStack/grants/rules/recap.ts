import { Big } from 'big.js';

import { isFullyLoaded } from '@/core/gateway';
import type { PastRequest, Segment } from '@/data/grants';
import { PacPerkType, PacPerkUtilisationStatus } from '@/graphql/schema';
import type { I18n } from '@/i18n';
import type { SubventionRequestSummaryItemProps } from '@/shared/components';
import { formatMoney, formatShare } from '@/shared/format';

import { getRefundRule, isTicketGrant, toEuros } from './amounts';

type Recap = {
  title: string;
  lines: SubventionRequestSummaryItemProps[];
  amountTitle: string;
  amountValue?: string;
  /** The receipt or credit note. */
  voucher?: { id: string; label: string };
};

/** A request, with the segment whose rules apply to it. */
type RecapInput = {
  type: PacPerkType | null;
  segment: Pick<Segment, 'benefitRules' | 'paymentRule'> | undefined;
  request: PastRequest;
};

const emptyRecap: Recap = { title: '', lines: [], amountTitle: '' };

const formatAmount = (amount: Big | number | null | undefined, dropWholeDecimals = true) =>
  formatMoney(toEuros(new Big(amount ?? 0).round(2).toNumber()), dropWholeDecimals);

function getVoucher(i18n: I18n, { type, request }: RecapInput) {
  const { status, voucherAvUuid, voucherUuid } = request;
  const isIssued =
    type !== PacPerkType.Reimbursement || status === PacPerkUtilisationStatus.Processed;
  const id = voucherAvUuid || (isIssued && voucherUuid);
  if (!id) return undefined;
  const label =
    status === PacPerkUtilisationStatus.Canceled
      ? i18n.t('mySubventionPaymentAndRefundDetails.cancelledLabelCTA')
      : i18n.t('mySubventionPaymentAndRefundDetails.labelCTA');
  return { id, label };
}

function describeRefund(i18n: I18n, input: RecapInput): Recap {
  const { request, segment } = input;
  const { percentage, ceiling } = getRefundRule(segment);
  const number = request.documents?.length ?? 0;
  const lines: Recap['lines'] = [
    {
      title: i18n.t('mySubventionPaymentAndRefundDetails.yourBillsText'),
      justification:
        number > 1
          ? i18n.t('mySubventionPaymentAndRefundDetails.proofOfInvoicesText', { number })
          : i18n.t('mySubventionPaymentAndRefundDetails.proofOfInvoiceText', { number }),
      amount: formatAmount(request.requestAmount),
    },
  ];
  if (percentage) {
    lines.push({
      title: i18n.t('mySubventionPaymentAndRefundDetails.takingChargeText'),
      justification: i18n.t('mySubventionPaymentAndRefundDetails.upToText', {
        amount: ceiling,
      }),
      amount: `${formatShare(percentage * 100)} %`,
    });
  }
  return {
    title: i18n.t('mySubventionPaymentAndRefundDetails.reimbursementTitle'),
    lines,
    amountTitle: i18n.t('mySubventionPaymentAndRefundDetails.amountReimbursedText'),
    amountValue: formatAmount(request.refundAmount),
    voucher: getVoucher(i18n, input),
  };
}

function describeTickets(i18n: I18n, { quantity, segment }: PastRequest) {
  const number = quantity ?? 0;
  const price = new Big(segment?.paymentRule?.amount ?? 0).times(number);
  const share = segment?.paymentRule?.supportedPercentage ?? 0;
  const lines: Recap['lines'] = [
    {
      title: i18n.t('mySubventionPaymentAndRefundDetails.yourRequestText'),
      justification:
        number === 1
          ? i18n.t('mySubventionPaymentAndRefundDetails.ticketsQuantityText', { number })
          : i18n.t('mySubventionPaymentAndRefundDetails.ticketsQuantitiesText', { number }),
      amount: formatAmount(price),
    },
  ];
  if (share > 0) {
    lines.push({
      title: i18n.t('mySubventionPaymentAndRefundDetails.takingChargeText'),
      justification: i18n.t('mySubventionPaymentAndRefundDetails.upToPercentage', {
        value: `${formatShare(share)} %`,
      }),
      amount: formatAmount(price.times(-share).div(100)),
    });
  }
  return lines;
}

function describeHolidayVouchers(i18n: I18n, { request, segment }: RecapInput) {
  const requestAmount = request.requestAmount ?? 0;
  const share = segment?.paymentRule?.supportedPercentage ?? 0;
  const lines: Recap['lines'] = [
    {
      title: i18n.t('mySubventionPaymentAndRefundDetails.yourRequestText'),
      amount: formatAmount(requestAmount, false),
    },
  ];
  if (share > 0) {
    lines.push({
      title: i18n.t('mySubventionRequestSummaryScreen.ancvTitleSecond'),
      justification: i18n.t('mySubventionRequestSummaryScreen.ancvJustificationSecond', {
        value: `${formatShare(share)}%`,
      }),
      amount: `- ${formatAmount(new Big(requestAmount).times(share).div(100), false)}`,
    });
  }
  return lines;
}

/** Breakdown of a request's payment or refund. Has no amounts if one could not be read. */
export function describeRecap(i18n: I18n, input: RecapInput): Recap {
  const recap = describeByType(i18n, input);
  const { request, segment = null } = input;
  return isFullyLoaded([request, segment])
    ? recap
    : { ...recap, lines: [], amountValue: undefined };
}

function describeByType(i18n: I18n, input: RecapInput): Recap {
  const { request, type } = input;
  if (type === PacPerkType.Reimbursement) return describeRefund(i18n, input);
  if (!isTicketGrant(type) && type !== PacPerkType.Ancv) return emptyRecap;
  const title = i18n.t('mySubventionPaymentAndRefundDetails.ticketingTitle');
  const isCancelled = request.status === PacPerkUtilisationStatus.Canceled;
  return {
    title: isCancelled ? `${title} ${i18n.t('mySubventionRequestDetail.cancelled')}` : title,
    lines: isTicketGrant(type)
      ? describeTickets(i18n, request)
      : describeHolidayVouchers(i18n, input),
    amountTitle: i18n.t('mySubventionPaymentAndRefundDetails.amountPaidText'),
    amountValue: formatAmount(request.paidAmount),
    voucher: getVoucher(i18n, input),
  };
}
