import { Big } from 'big.js';

import type { Recipient } from '@/data/distributions';
import type { I18n } from '@/i18n';
import { toAmountValue, type Rule } from '@/shared/form';
import { formatMoney, isDateExpired, type Money } from '@/shared/format';

/** The total of all recipients, in the given currency. */
export const getTotal = (recipients: readonly Recipient[], currency: string): Money => ({
  value: recipients
    .reduce((total, { sharedAmount }) => total.plus(sharedAmount.value), new Big(0))
    .toFixed(),
  currency,
});

/** Names the total and the number of recipients. */
export const describeSent = (i18n: I18n, recipients: readonly Recipient[]) =>
  i18n.t('sharedDistribution.confirmationScreen.confirmationSummary', {
    amount: formatMoney(getTotal(recipients, recipients[0]?.sharedAmount.currency ?? 'EUR')) ?? '',
    count: recipients.length,
  });

/** Names the amount and the recipient, by email address if the gateway has no name for them. */
export const describeGift = ({ firstName, lastName, mail, sharedAmount }: Recipient) =>
  [formatMoney(sharedAmount), '→', `${firstName} ${lastName}`.trim() || mail].join(' ');

/** What is left to share. Negative if the recipients get too much. */
export const getRemainder = (
  { value, currency }: Money,
  recipients: readonly Recipient[],
): Money => ({
  value: new Big(value).minus(getTotal(recipients, currency).value).toFixed(),
  currency,
});

type Source = { leftAmount: Money; endDate?: string | null };

/** Whether there are recipients, and the money is sufficient and hasn't expired. */
export const canShare = (
  { leftAmount, endDate }: Source,
  recipients: readonly Recipient[],
  now: number,
) =>
  recipients.length > 0 &&
  !getRemainder(leftAmount, recipients).value.startsWith('-') &&
  !isDateExpired(endDate, now);

type Limit = { value?: string | null } | null | undefined;

export type Bounds = { min: number; max: number };

/** The limits for one recipient's amount. If no maximum is set, it is 1. */
export function getBounds(
  sharing: { minimumAmount?: Limit; maximumAmount?: Limit } | null | undefined,
  remainder: Money,
): Bounds {
  const max = Math.min(Number(sharing?.maximumAmount?.value ?? 0), Number(remainder.value));
  return { min: Number(sharing?.minimumAmount?.value) || 1, max: max > 0 ? max : 1 };
}

export const toMoney = (text: string, currency: string): Money => ({
  value: toAmountValue(text),
  currency,
});

/** Rejects a second amount for the same recipient, and sharing with oneself. */
export const isOtherPerson =
  (others: readonly Recipient[], ownMail: string | null | undefined): Rule =>
  (text, i18n) => {
    const mail = text.toLowerCase();
    const texts = 'sharedDistribution.recipientsSelectionScreen';
    if (others.some((other) => other.mail === mail)) {
      return i18n.t(`${texts}.addNewRecipientMessageError`);
    }
    return mail === ownMail?.toLowerCase() ? i18n.t(`${texts}.emailError`) : undefined;
  };
