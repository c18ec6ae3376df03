import { Big } from 'big.js';

import type { LabelStock, LabelStockSelected, ProposalsResponse } from '@/data/purchase';
import type { I18n } from '@/i18n';
import {
  formatMoney,
  getAbsoluteMoney,
  isPositive,
  roundUp,
  sub,
  type Money,
} from '@/shared/format';

import { describeOverflow, type Refusal } from '../calculator/getRefusal';
import type { Summary } from '../calculator/getSummary';

/** Per ticket type. */
export const MAX_QUANTITY = 10;

const isSameTicketAs =
  ({ label }: LabelStock) =>
  ({ labelStock }: LabelStockSelected) =>
    labelStock.label.id === label.id;

/** Newly selected tickets go first; changed ones keep their place. */
export function changeSelection(
  selection: readonly LabelStockSelected[],
  labelStock: LabelStock,
  quantity: number,
): LabelStockSelected[] {
  const isThisTicket = isSameTicketAs(labelStock);
  if (quantity === 0) return selection.filter((selected) => !isThisTicket(selected));
  const changed = { labelStock, quantity: String(quantity) };
  if (!selection.some(isThisTicket)) return [changed, ...selection];
  return selection.map((selected) =>
    isThisTicket(selected) ? { ...selected, quantity: changed.quantity } : selected,
  );
}

export const getLabelValue = (selection: readonly LabelStockSelected[], labelStock: LabelStock) =>
  selection.find(isSameTicketAs(labelStock))?.quantity ?? '0';

/** From 0 to the remaining stock, capped at `MAX_QUANTITY`. */
export const getChoices = ({ quantity }: LabelStock): string[] =>
  Array.from({ length: Math.min(quantity, MAX_QUANTITY) + 1 }, (_, index) => String(index));

/** The discounted price. The discount is rounded up to the cent, in the user's favour. */
export function discount(price: Money, ratio: number | null | undefined): Money {
  if (!ratio) return price;
  const { value, currency } = price;
  return sub(price, { value: roundUp(new Big(value).times(ratio)), currency }) ?? price;
}

type Order = {
  /** Undefined if the request failed. */
  response: ProposalsResponse | undefined;
  /** Negative if the wallet does not cover the order. */
  remainingAmount: Money | undefined;
  fromBalance: boolean;
  /** The wallet's balance before the order. */
  balance: Money | null | undefined;
};

/** Why the selection cannot be ordered. The gateway's own message takes precedence. */
export function getQuantityRefusal(
  i18n: I18n,
  { response, fromBalance, balance }: Order,
): Refusal | undefined {
  const [proposal] = response?.proposals ?? [];
  if (!proposal) {
    return {
      title: response?.error?.title ?? i18n.t('calculatorByAmount.error.title'),
      description: response?.error?.content ?? i18n.t('calculatorByAmount.error.content'),
    };
  }
  if (proposal.upsellPossible || fromBalance) return undefined;
  return describeOverflow(i18n, balance, proposal.shopFee);
}

/** The remaining balance, the amount due by card, or the reason for a refusal. */
export function getQuantitySummary(i18n: I18n, order: Order): Summary {
  const { response, remainingAmount, fromBalance } = order;
  const amount = remainingAmount && formatMoney(getAbsoluteMoney(remainingAmount));
  const icon = fromBalance ? 'coins' : 'card';
  const refusal = getQuantityRefusal(i18n, order);
  if (refusal) return { variant: 'error', icon, amount, ...refusal };

  const texts = 'calculatorByQuantity.summaryCard';
  if (!fromBalance) {
    const title = i18n.t(`${texts}.upsell.title`);
    return {
      variant: 'resume',
      icon,
      amount,
      title,
      description: i18n.t(`${texts}.upsell.description`),
    };
  }
  const fee = response?.proposals?.[0]?.shopFee;
  const hasFee = isPositive(fee?.amount) && !fee?.freeForBeneficiary;
  const kind = fee?.type === 'SHIPPING_FEES' ? 'shippingFee' : 'serviceFee';
  return {
    variant: 'resume',
    icon,
    amount,
    title: i18n.t(`${texts}.balance.title`),
    description: hasFee
      ? i18n.t(`${texts}.${kind}.description`, { amount: formatMoney(fee?.amount) ?? '' })
      : i18n.t(`${texts}.balance.description`),
  };
}
