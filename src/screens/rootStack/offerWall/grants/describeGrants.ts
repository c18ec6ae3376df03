import { toExactPercent, type CompanyGrant } from '@/data/shops';
import type { I18n } from '@/i18n';
import { formatDate, formatMoney, type Money } from '@/shared/format';

/** A grant in words. Texts that do not apply to it are empty. */
export type GrantTexts = { sentence: string; amount: string; endDate: string };

export function describeGrant(grant: CompanyGrant, i18n: I18n): GrantTexts {
  const sentence = describeBenefit(grant, i18n);
  const maxAmount = formatMoney(grant.remainingAmount);
  const limit = maxAmount ? `${i18n.t('offerWallGrantModal.toMaximumOf')}${maxAmount}` : '';
  return {
    // Some translations start with the space that the previous one ends with.
    sentence: sentence && `${sentence}${limit}.`.replace(/ {2}/g, ' '),
    amount: describeRemaining(grant, i18n),
    endDate: grant.endDate
      ? i18n.t('offerWallGrantModal.orderBefore', { date: formatDate(grant.endDate) ?? '' })
      : '',
  };
}

function describeRemaining(
  { remainingCount, limitCount, remainingAmount }: CompanyGrant,
  i18n: I18n,
) {
  // `null` means no limit; `undefined` means that it could not be read.
  const count = remainingCount === null ? limitCount : remainingCount;
  if (typeof count === 'number') {
    const key = count > 1 ? 'remainingGrantTicket_plural' : 'remainingGrantTicket';
    return `${count}${i18n.t(`offerWallGrantModal.${key}`)}`;
  }
  const amount = formatMoney(remainingAmount);
  if (!amount) return '';
  const key = Number(remainingAmount?.value) > 1 ? 'grantLeft_plural' : 'grantLeft';
  return `${amount}${i18n.t(`offerWallGrantModal.${key}`)}`;
}

/** Describes the benefit. The caller appends the limit and the full stop. */
function describeBenefit(grant: CompanyGrant, i18n: I18n): string {
  const { fundedRatio, paidAmountPerUser, fundedAmountPerUser } = grant;
  const text = (
    key: 'benefit' | 'ratioOnTickets' | 'atPriceOf' | 'unit' | 'grantedAt' | 'unitTicket',
  ) => i18n.t(`offerWallGrantModal.${key}`);
  const formatCount = (count: number | null) => (typeof count === 'number' ? `${count} ` : '');
  const describeAmount = (money: Money | null, before: string, after: string) => {
    const amount = formatMoney(money);
    return amount && `${text('benefit')}${before}${amount}${after}`;
  };

  if (typeof fundedRatio === 'number') {
    return `${text('benefit')}${toExactPercent(fundedRatio)}${text('ratioOnTickets')}`;
  }
  return (
    describeAmount(
      paidAmountPerUser,
      `${formatCount(grant.remainingCount)}${text('atPriceOf')}`,
      text('unit'),
    ) ||
    describeAmount(
      fundedAmountPerUser,
      `${formatCount(grant.limitCount)}${text('grantedAt')}`,
      text('unitTicket'),
    ) ||
    ''
  );
}
