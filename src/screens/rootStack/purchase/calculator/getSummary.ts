import type { ProposalResult } from '@/data/purchase';
import type { I18n } from '@/i18n';
import { formatMoney, getAbsoluteMoney, isPositive, type Money } from '@/shared/format';

import type { Refusal } from './getRefusal';

export type Order = {
  refusal?: Refusal;
  /** The shop has no cards left that add up to the amount. */
  isLeveled: boolean;
  /** Negative if the wallet does not cover the order. */
  remainingAmount?: Money;
  fromBalance: boolean;
  shopFee?: ProposalResult['shopFee'];
};

export type Summary = {
  variant: 'error' | 'information' | 'resume';
  icon?: 'coins' | 'card';
  title: string;
  amount?: string;
  description: string;
  /** Links to an explanation of why the amount is unavailable. */
  hasExplanation?: boolean;
};

function describe(i18n: I18n, { shopFee, fromBalance }: Order): string {
  if (isPositive(shopFee?.amount) && !shopFee?.freeForBeneficiary) {
    const kind = shopFee?.type === 'SHIPPING_FEES' ? 'shippingFee' : 'serviceFee';
    const amount = formatMoney(shopFee?.amount) ?? '';
    return i18n.t(`calculatorByAmount.summaryCard.${kind}.description`, { amount });
  }
  return fromBalance
    ? i18n.t('calculatorByAmount.summaryCard.balance.description')
    : i18n.t('calculatorByAmount.summaryCard.upsell.description');
}

/** The remaining balance, the amount due by card, or the reason for a refusal. */
export function getSummary(i18n: I18n, order: Order): Summary {
  const { refusal, isLeveled, remainingAmount, fromBalance } = order;
  if (refusal) return { variant: 'error', icon: 'coins', ...refusal };
  if (isLeveled) {
    return {
      variant: 'information',
      title: i18n.t('calculatorByAmount.summaryCard.isLeveled.title'),
      description: i18n.t('calculatorByAmount.summaryCard.isLeveled.description'),
      hasExplanation: true,
    };
  }
  return {
    variant: 'resume',
    icon: fromBalance ? 'coins' : 'card',
    title: fromBalance
      ? i18n.t('calculatorByAmount.summaryCard.balance.title')
      : i18n.t('calculatorByAmount.summaryCard.upsell.remainingToPaidTitle'),
    amount: remainingAmount && formatMoney(getAbsoluteMoney(remainingAmount)),
    description: describe(i18n, order),
  };
}
