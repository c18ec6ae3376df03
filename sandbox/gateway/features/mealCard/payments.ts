/*
 * Decides whether a lunch payment goes through and how it is split between the meal card and the
 * linked bank card. `pay` first takes what the balance and daily limit allow, then checks the
 * card, then checks whether the bank card may cover the rest. Balances and limits are computed
 * afresh from the accepted transactions, so recording a payment is what uses them up. The checks
 * also change state: wrong PINs are counted on the card and can block it.
 */
import { pinOf, type Food, type MealCard, type Transaction } from './food.ts';

const holidays = ['01-01', '05-01', '05-08', '07-14', '08-15', '11-01', '11-11', '12-25'];
const topUpLimitCents = { day: 3_000, month: 15_000 };
const thirtyDays = 30 * 86_400_000;

export const isNonWorkingDay = (now: number) => {
  const date = new Date(now);
  // Pads single digits to match the list: 1 May becomes "5-1", then "05-01".
  const day = `${date.getMonth() + 1}-${date.getDate()}`.replace(/\b\d\b/g, '0$&');
  // Saturday counts as a working day.
  return date.getDay() === 0 || holidays.includes(day);
};

const isToday = (at: number, now: number) =>
  new Date(at).toDateString() === new Date(now).toDateString();

const acceptedOf = ({ transactions }: Food) => transactions.filter(({ refusal }) => !refusal);

export const balanceOf = (food: Food) =>
  acceptedOf(food).reduce((sum, { cents }) => sum + cents, 0);

/**
 * What may still be spent today. Amounts charged to the linked bank card don't count towards the
 * daily limit.
 */
export function getDailyBalance(food: Food, now: number) {
  const spent = acceptedOf(food)
    .filter(({ at, cents }) => cents < 0 && isToday(at, now))
    .reduce((sum, { cents }) => sum - cents, 0);
  // The smaller limit wins: with 1,200 cents of balance and 1,000 of 2,500 already spent today,
  // 1,200 are left.
  return Math.max(0, Math.min(balanceOf(food), food.dailyCents - spent));
}

const sumTopUps = (food: Food, isRecent: (at: number) => boolean) =>
  acceptedOf(food).reduce((sum, { at, topUpCents }) => (isRecent(at) ? sum + topUpCents : sum), 0);

export type Payment = {
  label: string;
  cents: number;
  /** Undefined for a contactless payment. */
  pin?: string;
  /** The linked bank card's bank refuses to pay its part after the payment has been accepted. */
  isTopUpUnpaid?: boolean;
};

/**
 * Returns undefined if the card may be used. Status and day are checked before the PIN, so a try
 * on an unusable card doesn't add to `wrongPins`.
 */
function findCardRefusal(
  food: Food,
  card: MealCard,
  { pin }: Payment,
  now: number,
): string | undefined {
  if (card.status === 'BLOCKED') return 'BLOCKED';
  if (!['ACTIVE', 'RENEW'].includes(card.status)) return 'NON_ACTIVE';
  if (food.isRestrictedOnNonWorkingDays && isNonWorkingDay(now)) return 'NON_WORKING_DAY_ERROR';
  if (pin === undefined) return card.contactlessPayment ? undefined : 'CONTACTLESS_DISABLED';
  if (pin === pinOf(card)) {
    card.wrongPins = 0;
    return undefined;
  }
  card.wrongPins += 1;
  // The first two wrong PINs are plain refusals; the third blocks the card.
  if (card.wrongPins < 3) return 'INCORRECT_PIN';
  card.status = 'BLOCKED';
  return 'BLOCKED_ONLINE_PIN';
}

function findTopUpRefusal(food: Food, cents: number, now: number): string | undefined {
  if (cents === 0) return undefined;
  // True when the balance, not the daily limit, is what holds the payment back; this picks the
  // reason to report.
  const isBalanceTooLow = balanceOf(food) <= getDailyBalance(food, now);
  if (food.topUp.status !== 'ACTIVATED')
    return isBalanceTooLow ? 'INSUFFICIENT_FUNDS' : 'DAILY_LIMIT_EXCEEDED';
  const today = sumTopUps(food, (at) => isToday(at, now));
  // Reaching the limit exactly is allowed: after 2,800 cents today, 200 more pass and 201 don't.
  if (today + cents > topUpLimitCents.day) return 'MAX_TOPUP_TRANSACTION_EXCEEDED';
  const last30Days = sumTopUps(food, (at) => at > now - thirtyDays);
  return last30Days + cents > topUpLimitCents.month
    ? 'MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED'
    : undefined;
}

/** Records the payment, even when it is refused. */
export function pay(food: Food, card: MealCard, payment: Payment, now: number): Transaction {
  const { label, cents, isTopUpUnpaid = false } = payment;
  // Computed before the payment is recorded, or it would count against itself. A lunch of 3,000
  // cents with 2,500 available leaves 500 for the bank card.
  const paidByMealCard = Math.min(cents, getDailyBalance(food, now));
  // The card is checked first, and a refusal there skips the top-up check.
  const refusal =
    findCardRefusal(food, card, payment, now) ??
    findTopUpRefusal(food, cents - paidByMealCard, now);
  const transaction: Transaction = {
    id: `${card.id}-${food.transactions.length + 1}`,
    at: now,
    label,
    hashedCode: card.hashedCode,
    cents: refusal ? -cents : -paidByMealCard,
    topUpCents: refusal ? 0 : cents - paidByMealCard,
    refusal,
  };
  food.transactions.push(transaction);
  // The payment stays accepted, but its top-up becomes a debt and further top-ups are refused
  // until the status is ACTIVATED again.
  if (isTopUpUnpaid && transaction.topUpCents > 0) {
    food.topUp.status = 'INACTIVATED';
    food.topUp.unpaidCents += transaction.topUpCents;
  }
  return transaction;
}
