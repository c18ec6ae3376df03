import type { Food, Meal, MealCard } from './start.ts';
import { pinOf } from './start.ts';

const holidays = ['01-01', '05-01', '05-08', '07-14', '08-15', '11-01', '11-11', '12-25'];
const topUpLimitCents = { day: 3_000, month: 15_000 };
const month = 30 * 86_400_000;

export const isNonWorkingDay = (now: number) => {
  const date = new Date(now);
  const day = `${date.getMonth() + 1}-${date.getDate()}`.replace(/\b\d\b/g, '0$&');
  return date.getDay() === 0 || holidays.includes(day);
};

const isToday = (at: number, now: number) =>
  new Date(at).toDateString() === new Date(now).toDateString();

const paid = ({ meals }: Food) => meals.filter(({ refusal }) => !refusal);

export const balanceOf = (food: Food) => paid(food).reduce((sum, { cents }) => sum + cents, 0);

/** The part paid by the linked bank card does not count towards the daily limit. */
export function leftToday(food: Food, now: number) {
  const spent = paid(food)
    .filter(({ at, cents }) => cents < 0 && isToday(at, now))
    .reduce((sum, { cents }) => sum - cents, 0);
  return Math.max(0, Math.min(balanceOf(food), food.dailyCents - spent));
}

const toppedUp = (food: Food, isRecent: (at: number) => boolean) =>
  paid(food).reduce((sum, { at, topUpCents }) => (isRecent(at) ? sum + topUpCents : sum), 0);

export type Payment = {
  label: string;
  cents: number;
  /** Undefined for a contactless payment. */
  pin?: string;
  /** The bank refuses its part after the payment was accepted. */
  isTopUpUnpaid?: boolean;
};

function refuseCard(food: Food, card: MealCard, { pin }: Payment, now: number): string | undefined {
  if (card.status === 'BLOCKED') return 'BLOCKED';
  if (!['ACTIVE', 'RENEW'].includes(card.status)) return 'NON_ACTIVE';
  if (food.isRestrictedOnNonWorkingDays && isNonWorkingDay(now)) return 'NON_WORKING_DAY_ERROR';
  if (pin === undefined) return card.contactlessPayment ? undefined : 'CONTACTLESS_DISABLED';
  if (pin === pinOf(card)) {
    card.wrongPins = 0;
    return undefined;
  }
  card.wrongPins += 1;
  if (card.wrongPins < 3) return 'INCORRECT_PIN';
  card.status = 'BLOCKED';
  return 'BLOCKED_ONLINE_PIN';
}

function refuseTopUp(food: Food, cents: number, now: number): string | undefined {
  if (cents === 0) return undefined;
  const isShort = balanceOf(food) <= leftToday(food, now);
  if (food.topUp.status !== 'ACTIVATED')
    return isShort ? 'INSUFFICIENT_FUNDS' : 'DAILY_LIMIT_EXCEEDED';
  const today = toppedUp(food, (at) => isToday(at, now));
  if (today + cents > topUpLimitCents.day) return 'MAX_TOPUP_TRANSACTION_EXCEEDED';
  const lately = toppedUp(food, (at) => at > now - month);
  return lately + cents > topUpLimitCents.month ? 'MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED' : undefined;
}

/** Records the payment, even when it is refused. */
export function pay(food: Food, card: MealCard, payment: Payment, now: number): Meal {
  const { label, cents, isTopUpUnpaid = false } = payment;
  const fromCard = Math.min(cents, leftToday(food, now));
  const refusal = refuseCard(food, card, payment, now) ?? refuseTopUp(food, cents - fromCard, now);
  const meal: Meal = {
    id: `${card.id}-${food.meals.length + 1}`,
    at: now,
    label,
    hashedCode: card.hashedCode,
    cents: refusal ? -cents : -fromCard,
    topUpCents: refusal ? 0 : cents - fromCard,
    refusal,
  };
  food.meals.push(meal);
  if (isTopUpUnpaid && meal.topUpCents > 0) {
    food.topUp.status = 'INACTIVATED';
    food.topUp.unpaidCents += meal.topUpCents;
  }
  return meal;
}
