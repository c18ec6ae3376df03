import { Big } from 'big.js';

import type { SubventionRequestHandlerInfos } from '@/data/grants';
import { PacPerkAncvType, PacPerkType } from '@/graphql/schema';
import type { I18n } from '@/i18n';
import type { SubventionRequestSummaryItemProps } from '@/shared/components';
import { formatMoney, formatShare } from '@/shared/format';

import { formatEuros, getRefund } from '../amount/amountRules';

export type Summary = {
  lines: SubventionRequestSummaryItemProps[];
  amountTitle?: string;
  amountValue?: string;
  ctaLabel: string;
};

const formatAmount = (amount: Big) =>
  formatMoney({ value: amount.round(2).toFixed(), currency: 'EUR' }, false);

const formatPercent = (share: number) => `${formatShare(share)}%`;

function describeRefund(i18n: I18n, request: SubventionRequestHandlerInfos): Summary {
  const { amount: remaining, amountSelected, files = [], percentage } = request;
  const number = files.length;
  const invoices = {
    title: i18n.t('mySubventionRequestSummaryScreen.yourBillsText'),
    justification:
      number > 1
        ? i18n.t('mySubventionRequestSummaryScreen.proofOfInvoicesText', { number })
        : i18n.t('mySubventionRequestSummaryScreen.proofOfInvoiceText', { number }),
    amount: formatMoney(amountSelected, false),
  };
  const coverage = percentage && {
    title: i18n.t('mySubventionRequestSummaryScreen.takingChargeText'),
    justification: i18n.t('mySubventionRequestSummaryScreen.upToText', {
      amount: request.reimbursedMaxAmount ?? '',
    }),
    amount: formatPercent(percentage * 100),
  };
  return {
    lines: coverage ? [invoices, coverage] : [invoices],
    amountTitle: i18n.t('mySubventionRequestSummaryScreen.amountToBeRepaidText'),
    amountValue: formatEuros(getRefund(amountSelected?.value ?? '', remaining, percentage)),
    ctaLabel: i18n.t('mySubventionRequestSummaryScreen.labelCTA'),
  };
}

/** Splits a price between the employer, who pays `share` percent, and the user. */
function splitPrice(price: Big, share: number) {
  const employerShare = price.times(share).div(100);
  return { employerShare, userShare: price.minus(employerShare) };
}

function describeTickets(i18n: I18n, request: SubventionRequestHandlerInfos): Summary {
  const { numberOfTickets: number = 0, paymentRule } = request;
  const share = paymentRule?.supportedPercentage ?? 0;
  const price = new Big(paymentRule?.amount ?? 0).times(number);
  const { employerShare, userShare } = splitPrice(price, share);
  const tickets = {
    title: i18n.t('mySubventionRequestSummaryScreen.yourRequestText'),
    justification:
      number === 1
        ? i18n.t('mySubventionRequestSummaryScreen.ticketsNumberText', { number })
        : i18n.t('mySubventionRequestSummaryScreen.ticketsNumberTextPlural', { number }),
    amount: formatAmount(price),
  };
  const employer = {
    title: i18n.t('mySubventionRequestSummaryScreen.takingChargeText'),
    justification: i18n.t('mySubventionRequestSummaryScreen.upToPercentage', {
      value: formatPercent(share),
    }),
    amount: `- ${formatAmount(employerShare)}`,
  };
  return {
    lines: share ? [tickets, employer] : [tickets],
    amountTitle: i18n.t('mySubventionRequestSummaryScreen.amountToBePaidText'),
    amountValue: formatAmount(userShare),
    ctaLabel: i18n.t('mySubventionRequestSummaryScreen.creditCardButton'),
  };
}

function describeVouchers(i18n: I18n, request: SubventionRequestHandlerInfos): Summary {
  const { amountSelected, ancvType, paymentRule } = request;
  const share = paymentRule?.supportedPercentage ?? 0;
  const price = new Big(amountSelected?.value ?? 0);
  const { employerShare, userShare } = splitPrice(price, share);
  const vouchers = {
    title: i18n.t('mySubventionRequestSummaryScreen.ancvTitleFirst'),
    justification:
      ancvType === PacPerkAncvType.Paper
        ? i18n.t('mySubventionRequestSummaryScreen.ancvPaperJustificationFirst')
        : i18n.t('mySubventionRequestSummaryScreen.ancvConnectJustificationFirst'),
    amount: formatAmount(price),
  };
  const employer = {
    title: i18n.t('mySubventionRequestSummaryScreen.ancvTitleSecond'),
    justification: i18n.t('mySubventionRequestSummaryScreen.ancvJustificationSecond', {
      value: formatPercent(share),
    }),
    amount: `- ${formatAmount(employerShare)}`,
  };
  return {
    lines: share ? [vouchers, employer] : [vouchers],
    amountTitle: i18n.t('mySubventionRequestSummaryScreen.amountToBePaidText'),
    amountValue: formatAmount(userShare),
    ctaLabel: userShare.eq(0)
      ? i18n.t('mySubventionRequestSummaryScreen.labelCTA')
      : i18n.t('mySubventionRequestSummaryScreen.creditCardButton'),
  };
}

/** The breakdown of a request's price or refund before it is submitted. */
export function describeSummary(i18n: I18n, request: SubventionRequestHandlerInfos): Summary {
  switch (request.type) {
    case PacPerkType.Reimbursement:
      return describeRefund(i18n, request);
    case PacPerkType.Ticketing:
    case PacPerkType.Event:
      return describeTickets(i18n, request);
    case PacPerkType.Ancv:
      return describeVouchers(i18n, request);
    default:
      return { lines: [], ctaLabel: i18n.t('mySubventionRequestSummaryScreen.labelCTA') };
  }
}
