import { Big } from 'big.js';

import type {
  LabelStock,
  LabelStockSelected,
  ProposalResult,
  PurchaseHandlerInfos,
} from '@/data/purchase';
import { formatMoney, isPositive, RegexpPatterns, sub, type Money } from '@/shared/format';

type MaybeMoney = Money | null | undefined;

/** A line of the bill: what the order costs, or who pays for it. */
export type PaymentLine =
  | { type: 'label'; amount: Money; titles: LabelTitles; quantity: string }
  | { type: 'fees'; amount: Money; isFree: boolean }
  | { type: 'discount'; amount: Money; percent: string }
  | { type: 'total' | 'grant' | 'balance'; amount: Money };

type LabelTitles = NonNullable<LabelStock['label']['titles']>;

type Amounts = { remainingAmount?: Money; grantAmount: Money; discountAmount: Money };

export const zeroIn = (proposal: ProposalResult | undefined): Money => ({
  value: '0',
  currency: proposal?.totalAmount?.currency ?? 'EUR',
});

/** Undefined if the gateway's amount is missing or malformed. */
export const toMoney = (money: MaybeMoney): Money | undefined =>
  money?.value && money.currency && formatMoney(money)
    ? { value: money.value, currency: money.currency }
    : undefined;

/** 0.05 is "5" and 0.075 is "7.50". */
export const formatPercent = (ratio: number): string =>
  (ratio * 100).toFixed(2).replace(RegexpPatterns.decimal, '');

/** The part that the wallet pays: its whole balance if that does not cover the order. */
export function findBalanceUsed(
  totalEndowment: MaybeMoney,
  remainingAmount: Money | undefined,
): Money | undefined {
  const balance = toMoney(totalEndowment);
  if (!balance || !isPositive(balance)) return undefined;
  if (!remainingAmount || !isPositive(remainingAmount)) return balance;
  const used = sub(balance, remainingAmount);
  return used ? { ...used, value: new Big(used.value).round(2).toFixed() } : undefined;
}

function labelLine(
  { labelStock, quantity }: LabelStockSelected,
  proposal: ProposalResult | undefined,
): PaymentLine[] {
  const { code, titles } = labelStock.label;
  // Prefer the current price: the ticket may have been selected days ago.
  const article = proposal?.articles.find((priced) => priced.code === code);
  const price = toMoney(article?.facialPrice ?? labelStock.price);
  if (!titles || !price || !quantity) return [];
  const amount = { ...price, value: new Big(price.value).times(quantity).toFixed() };
  return [{ type: 'label', amount, titles, quantity }];
}

export function getPaymentLines(
  { labelStockSelected = [], proposal }: PurchaseHandlerInfos,
  { remainingAmount, grantAmount, discountAmount }: Amounts,
): PaymentLine[] {
  const isPaid = isPositive(proposal?.totalAmount);
  const faceValue = toMoney(proposal?.totalFacialAmount);
  const fee = toMoney(proposal?.shopFee?.amount);
  const balance = findBalanceUsed(proposal?.totalEndowment, remainingAmount);
  const lines = labelStockSelected.flatMap((selected) => labelLine(selected, proposal));

  if (isPaid && faceValue) lines.push({ type: 'total', amount: faceValue });
  if (fee) {
    const isFree = proposal?.shopFee?.freeForBeneficiary === true;
    lines.push({ type: 'fees', amount: fee, isFree });
  }
  if (isPaid && isPositive(discountAmount)) {
    const percent = formatPercent(proposal?.articles?.[0]?.discountRatio ?? 0);
    lines.push({ type: 'discount', amount: discountAmount, percent });
  }
  if (isPositive(grantAmount)) lines.push({ type: 'grant', amount: grantAmount });
  if (balance) lines.push({ type: 'balance', amount: balance });
  return lines;
}
