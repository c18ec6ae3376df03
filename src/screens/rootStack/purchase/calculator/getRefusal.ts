import type { ProposalResult, ProposalsResponse } from '@/data/purchase';
import type { I18n } from '@/i18n';
import { formatMoney, isPositive, sub, sum, type Money } from '@/shared/format';

import { isAbove, isBelow, type Bounds } from './amountRules';

export type Refusal = {
  title: string;
  description: string;
  /** The part left for the bank card is below its minimum. */
  isCardMinimum?: true;
};

/** Greater than or equal; false if the currencies differ. */
const covers = (money: Money, amount: Money | null) => isPositive(sub(money, amount), false);

const getPayableFee = (shopFee: ProposalResult['shopFee']) =>
  shopFee?.freeForBeneficiary || !isPositive(shopFee?.amount) ? undefined : shopFee?.amount;

/** Tells the user the highest amount the wallet can pay for, net of the fee. */
export function describeOverflow(
  i18n: I18n,
  balance: Money | null | undefined,
  shopFee: ProposalResult['shopFee'],
): Refusal {
  const fee = getPayableFee(shopFee);
  const title = i18n.t('calculatorByAmount.summaryCard.error.upsell.title');
  const maxAmount = fee ? sub(balance, fee) : null;
  if (maxAmount && isPositive(maxAmount)) {
    const limit = formatMoney(maxAmount) ?? '';
    const feeAmount = formatMoney(fee) ?? '';
    const description =
      shopFee?.type === 'SHIPPING_FEES'
        ? i18n.t('calculatorByAmount.summaryCard.error.upsell.descriptionShippingFee', {
            amount: limit,
            shippingAmount: feeAmount,
          })
        : i18n.t('calculatorByAmount.summaryCard.error.upsell.descriptionServiceFee', {
            amount: limit,
            serviceAmount: feeAmount,
          });
    return { title, description };
  }
  const limit = formatMoney(balance) ?? '';
  const key = 'calculatorByAmount.summaryCard.error.upsell.description';
  return { title, description: i18n.t(key, { amount: limit }) };
}

/** For orders that no bank card may top up: the wallet has to cover the amount and the fee. */
function refuseAboveBalance(
  i18n: I18n,
  amount: Money,
  { totalEndowment: balance, shopFee }: ProposalResult,
): Refusal | undefined {
  const fee = getPayableFee(shopFee);
  if (!balance || covers(balance, fee ? sum(amount, fee) : amount)) return undefined;
  return describeOverflow(i18n, balance, shopFee);
}

export type Request = Bounds & {
  amount: Money;
  /** The gateway's response for exactly this amount. */
  response?: ProposalsResponse;
};

/** Why an amount cannot be ordered, in words for the user. */
export function getRefusal(
  i18n: I18n,
  { amount, response, minPrice, maxPrice }: Request,
): Refusal | undefined {
  if (!isPositive(amount)) return undefined;
  if (response?.error) {
    return { title: response.error.title ?? '', description: response.error.content ?? '' };
  }
  if (isBelow(amount.value, minPrice)) {
    return {
      title: i18n.t('calculatorByAmount.summaryCard.error.minimumAmount.title'),
      description: i18n.t('calculatorByAmount.summaryCard.error.minimumAmount.description', {
        amount: formatMoney(minPrice) ?? '',
      }),
    };
  }
  if (isAbove(amount.value, maxPrice)) {
    return {
      title: i18n.t('calculatorByAmount.summaryCard.error.maximumAmount.title'),
      description: i18n.t('calculatorByAmount.summaryCard.error.maximumAmount.description', {
        amount: formatMoney(maxPrice) ?? '',
      }),
    };
  }
  const [proposal] = response?.proposals ?? [];
  if (!proposal) return undefined;
  if (!proposal.upsellPossible) return refuseAboveBalance(i18n, amount, proposal);

  const cardPart = proposal.upsellAmount;
  if (!cardPart || !isPositive(cardPart)) return undefined;
  if (covers(cardPart, { value: '1', currency: cardPart.currency })) return undefined;
  return {
    title: i18n.t('calculatorByAmount.summaryCard.error.upsell.title'),
    description: i18n.t('calculatorByAmount.creditCardDisplayError'),
    isCardMinimum: true,
  };
}
