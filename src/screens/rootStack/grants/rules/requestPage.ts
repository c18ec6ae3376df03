import { isFullyLoaded } from '@/core/gateway';
import type { PastRequest } from '@/data/grants';
import { PacPerkType, PacPerkUtilisationStatus } from '@/graphql/schema';
import type { I18n } from '@/i18n';
import { formatMoney } from '@/shared/format';

import { isTicketGrant, toEuros } from './amounts';

type Perk = { type: PacPerkType | null; needOnlinePayment: boolean | null };

const cancellableTypes: readonly unknown[] = [
  PacPerkType.GiftEndowment,
  PacPerkType.CultureEndowment,
  PacPerkType.Reimbursement,
  PacPerkType.Other,
];

/** Only while pending, and only for types without a payment or an order. */
export const isCancellable = ({ type }: Perk, { status }: Pick<PastRequest, 'status'>) =>
  cancellableTypes.includes(type) &&
  (status === PacPerkUtilisationStatus.New || status === PacPerkUtilisationStatus.PendingRefund);

/** Whether a request is still new and nothing has been paid. There may be nothing to pay either. */
export const isUnpaid = ({ paidAmount, status }: Pick<PastRequest, 'paidAmount' | 'status'>) =>
  status === PacPerkUtilisationStatus.New && isFullyLoaded(paidAmount) && !paidAmount;

/** Whether the grant involves a payment or a refund. */
export const hasPayment = ({ type, needOnlinePayment }: Perk) =>
  isTicketGrant(type)
    ? needOnlinePayment === true
    : type === PacPerkType.Reimbursement || type === PacPerkType.Ancv;

/** Title of the link to the payment details. Undefined if there is no amount. */
export function getPaymentTitle(
  i18n: I18n,
  { type }: Perk,
  { paidAmount, requestAmount, status }: PastRequest,
): string | undefined {
  if (type === PacPerkType.Reimbursement) {
    return i18n.t('mySubventionRequestDetail.reimbursement.title');
  }
  const amount = paidAmount || requestAmount;
  if (!amount || !isFullyLoaded(paidAmount)) return undefined;
  const suffixes = {
    CANCELED: i18n.t('mySubventionRequestDetail.payment.canceled'),
    REJECTED: i18n.t('mySubventionRequestDetail.payment.rejected'),
  };
  const suffix = status === 'CANCELED' || status === 'REJECTED' ? suffixes[status] : undefined;
  return [
    i18n.t('mySubventionRequestDetail.payment.title'),
    formatMoney(toEuros(amount), false),
    suffix,
  ]
    .filter(Boolean)
    .join(' ');
}
