import type { ProposalResult } from '@/data/purchase';
import type { I18n } from '@/i18n';
import { formatMoney, getAbsoluteMoney, isPositive, type Money } from '@/shared/format';

import type { Refusal } from './getRefusal';

export type Order = {
  refusal?: Refusal;
  /** The shop has run out of what would make up the amount. */
  isLeveled: boolean;
  /** What the order leaves in the wallet, or what the wallet lacks. */
  remainingAmount?: Money;
  fromBalance: boolean;
  shopFee?: ProposalResult['shopFee'];
};

export type Summary = {
  look: 'error' | 'information' | 'resume';
  icon?: 'coins' | 'card';
  title: string;
  amount?: string;
  description: string;
  /** Offers to explain why an amount is not to be had. */
  hasHelp?: boolean;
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

/** What an amount means for the user's money. */
export function getSummary(i18n: I18n, order: Order): Summary {
  const { refusal, isLeveled, remainingAmount, fromBalance } = order;
  if (refusal) return { look: 'error', icon: 'coins', ...refusal };
  if (isLeveled) {
    return {
      look: 'information',
      title: i18n.t('calculatorByAmount.summaryCard.isLeveled.title'),
      description: i18n.t('calculatorByAmount.summaryCard.isLeveled.description'),
      hasHelp: true,
    };
  }
  return {
    look: 'resume',
    icon: fromBalance ? 'coins' : 'card',
    title: fromBalance
      ? i18n.t('calculatorByAmount.summaryCard.balance.title')
      : i18n.t('calculatorByAmount.summaryCard.upsell.remainingToPaidTitle'),
    amount: remainingAmount && formatMoney(getAbsoluteMoney(remainingAmount)),
    description: describe(i18n, order),
  };
}
