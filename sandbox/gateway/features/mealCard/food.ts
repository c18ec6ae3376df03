/*
 * Builds the meal card data of the sandbox's people: their cards, a 90-day payment history and
 * their linked bank card. `foodOf` picks a seed by person id and `createFood` turns it into a
 * `Food`, whose history depends on nothing but the clock and the seed. The resulting object is
 * mutable: payments append to its transactions, and card and top-up operations change its fields.
 * The balance isn't stored, but follows from the accepted transactions.
 */
import { perPerson } from '../../feature.ts';
import type { Ledger } from '../../ledger/orders.ts';
import type { Texts } from '../../texts.ts';
import { endOfDay, inDays } from '../../time.ts';

export type MealCard = {
  id: string | null;
  cardNumber: string | null;
  /** 16 characters, masked with asterisks. */
  hashedCode: string | null;
  expiresAt: number | null;
  status: string;
  contactlessPayment: boolean;
  /**
   * Wrong PINs since the last correct one or the last unblocking; the third blocks the card.
   */
  wrongPins: number;
};

export type Transaction = {
  id: string;
  at: number;
  label: string | Texts;
  hashedCode?: string | null;
  /** Negative for a payment by the meal card, positive for a credit. */
  cents: number;
  /** The part paid by the linked bank card. */
  topUpCents: number;
  /**
   * Set on a refused payment, which keeps its `cents` for display but is left out of the balance.
   */
  refusal?: string;
};

type BankCard = { token: string; last4: string; expiresAt: number; label: string };

export type TopUp = {
  /** Undefined if no bank card was ever linked. */
  status?: 'ACTIVATED' | 'DEACTIVATED' | 'INACTIVATED';
  bankCards: BankCard[];
  /**
   * Top-ups that the bank refused after the payment was accepted, still owed by the person.
   */
  unpaidCents: number;
  /** Unused payment intents, each with the cents that it pays. */
  intents: Map<string, number>;
};

export type Food = {
  cards: MealCard[];
  dailyCents: number;
  isRestrictedOnNonWorkingDays: boolean;
  transactions: Transaction[];
  topUp: TopUp;
};

const merchants = [
  'Nouille Bleue',
  'Panier Malin Bleu',
  'Pizza Pelote',
  'Moulin Mimosa',
  'Table Bancale',
  'Le Radis Joyeux',
  'Grand Cabas',
  'Cantine Coquelicot',
  'Soupe à Sophie',
  'Kiosque Kiwi',
];

/**
 * `noah` gets one refusal per entry, three days apart. The 25 entries reach back 75 days; past 30
 * entries, the rest would fall outside the 90-day history.
 */
const refusalReasons = [
  'INSUFFICIENT_FUNDS',
  'INCORRECT_PIN',
  'SHOP',
  'CONTACTLESS_DISABLED',
  'DAILY_LIMIT_EXCEEDED',
  'NON_WORKING_DAY_ERROR',
  'REQUIRES_SCA',
  'MAX_TOPUP_TRANSACTION_EXCEEDED',
  'MAX_TOPUP_ROLLING_30_DAYS_EXCEEDED',
  'TOPUP_TRANSACTION_UNKOWN_ERROR',
  'INSUFFICIENT_FUNDS_TOPUP_ACTIVATED',
  'INSUFFICIENT_FUNDS_FOOD',
  'INSUFFICIENT_FUNDS_RESTAURANT',
  'DAILY_LIMIT_EXCEEDED_FOOD',
  'DAILY_LIMIT_EXCEEDED_RESTAURANT',
  'NON_ACTIVE',
  'BLOCKED',
  'BLOCKED_ONLINE_PIN',
  'CVV2_NOT_MATCHING',
  'CVV_DOES_NOT_MATCH',
  'CVC2_TRIES_EXCEEDED',
  'CARD_EXPIRY_CHECK_FAILED',
  'EXPIRY_DATE_MISSING',
  'DECLINED_UBER',
  'SOMETHING_NEW',
];

const credit: Texts = ['Titres-restaurant', 'Meal vouchers', 'Maaltijdcheques'];
const dailyLimitCents = 2_500;
const monthlyCreditCents = 18 * 950;

type Seed = Pick<Food, 'cards'> &
  Partial<Pick<Food, 'isRestrictedOnNonWorkingDays'>> & {
    /** Reasons for refused payments, keyed by how many days ago they were. */
    refusals?: Record<number, string>;
    topUp?: Partial<TopUp>;
  };

/** Creates 90 days of lunches and the monthly credits that pay for them. The balance adds up. */
function createFood(
  now: number,
  personId: string,
  { refusals = {}, cards, isRestrictedOnNonWorkingDays = false, topUp }: Seed,
): Food {
  const transactions: Transaction[] = [];
  // The first card may still have to be ordered and have no code, as with `thomas`, so this looks
  // for the first card that has one.
  const hashedCode = cards.find((card) => card.hashedCode)?.hashedCode;
  let balance = 0;
  const add = (at: number, transaction: Omit<Transaction, 'at' | 'id'>) =>
    transactions.push({ ...transaction, at, id: `meal-${personId}-${transactions.length + 1}` });

  // Runs from the oldest day to today, so that credits are in the balance before later lunches
  // draw on it and the transactions are stored in order of time.
  for (let daysAgo = 90; daysAgo >= 0; daysAgo -= 1) {
    const date = new Date(inDays(now, -daysAgo));
    // Works on a copy, because `setHours` changes the date it is called on.
    const creditedAt = new Date(date).setHours(7, 0, 0, 0);
    // The credit on day 90 gives an opening balance whatever the day of the month. Today's credit
    // is left out until 7:00 has passed.
    if ((daysAgo === 90 || date.getDate() === 1) && creditedAt <= now) {
      add(creditedAt, { label: credit, cents: monthlyCreditCents, topUpCents: 0 });
      balance += monthlyCreditCents;
    }
    const isDayOff = date.getDay() === 0 || date.getDay() === 6;
    // Spreads lunches between 12:10 and 12:54. For 20 days ago, 140 % 45 is 5, which gives 12:15.
    const at = date.setHours(12, 10 + ((daysAgo * 7) % 45), 0, 0);
    if (at > now) continue;
    const label = merchants[(daysAgo * 3) % merchants.length] ?? '';
    const refusal = refusals[daysAgo];
    // Refusals come before the weekday check, so they also appear at weekends, and they leave
    // `balance` alone.
    if (refusal) {
      add(at, { label, hashedCode, cents: -1_890, topUpCents: 0, refusal });
    } else if (!isDayOff && daysAgo % 3 !== 0) {
      // Prices run from 790 to 1,769 cents, below the daily limit. For 20 days ago, 2,740 % 980 is
      // 780, so lunch costs 1,570 cents.
      const cents = 790 + ((daysAgo * 137) % 980);
      if (cents > balance) continue;
      balance -= cents;
      // If day 20 is a weekday, its lunch shows a 350-cent top-up. That part comes on top of
      // `cents` and isn't taken from `balance`.
      add(at, { label, hashedCode, cents: -cents, topUpCents: daysAgo === 20 ? 350 : 0 });
    }
  }
  // `topUp` is spread last so that a seed overrides the defaults. Without one, `status` stays
  // undefined, meaning that no bank card was linked.
  return {
    cards,
    dailyCents: dailyLimitCents,
    isRestrictedOnNonWorkingDays,
    transactions,
    topUp: { bankCards: [], unpaidCents: 0, intents: new Map(), ...topUp },
  };
}

type CardOptions = { status?: string; expiresIn?: number };

export const createMealCard = (
  now: number,
  personId: string,
  last4: string,
  { status = 'ACTIVE', expiresIn = 700 }: CardOptions = {},
): MealCard => ({
  id: `meal-card-${personId}-${last4}`,
  cardNumber: `539123******${last4}`,
  hashedCode: `5391********${last4}`,
  expiresAt: endOfDay(now, expiresIn),
  status,
  contactlessPayment: true,
  wrongPins: 0,
});

/**
 * The null `id` marks a card that doesn't exist yet; `pay-lunch` skips it when it looks for a card
 * to pay with.
 */
const mealCardToOrder: MealCard = {
  id: null,
  cardNumber: null,
  hashedCode: null,
  expiresAt: null,
  status: 'NOT_ORDERED',
  contactlessPayment: false,
  wrongPins: 0,
};

/** The 9 digits on the back of a card and its PIN, both derived from its last four digits. */
export const printedCodeOf = ({ hashedCode }: MealCard) => `12345${hashedCode?.slice(-4)}`;
/**
 * The last four digits in reverse: 7310 gives 0137. A card without a code gives an empty PIN.
 */
export const pinOf = ({ hashedCode }: MealCard) =>
  [...(hashedCode ?? '')].reverse().slice(0, 4).join('');

export const createBankCard = (now: number, label: string): BankCard => ({
  token: `bank-card-${now}`,
  last4: '4242',
  expiresAt: endOfDay(now, 900),
  label,
});

/**
 * Seeds are functions of the time, so expiry dates move along with the ledger's clock.
 */
const seeds: Record<string, (now: number) => Seed> = {
  camille: (now) => ({
    cards: [createMealCard(now, 'camille', '4821')],
    refusals: { 2: 'INSUFFICIENT_FUNDS', 17: 'INCORRECT_PIN', 44: 'SHOP' },
  }),
  // Starts with a failed top-up: 1,250 cents are owed and top-ups stay off until that is paid.
  noah: (now) => ({
    cards: [createMealCard(now, 'noah', '7310', { status: 'RENEW', expiresIn: 25 })],
    // On every third day, on which `createFood` adds no lunch.
    refusals: Object.fromEntries(refusalReasons.map((reason, index) => [3 * (index + 1), reason])),
    topUp: {
      status: 'INACTIVATED',
      bankCards: [createBankCard(now, 'Carte 1')],
      unpaidCents: 1_250,
    },
  }),
  thomas: (now) => ({
    cards: [mealCardToOrder, createMealCard(now, 'thomas', '2266')],
    isRestrictedOnNonWorkingDays: true,
    topUp: { status: 'ACTIVATED', bankCards: [createBankCard(now, 'Carte 1')] },
  }),
};

/** A person's meal cards and their use; null for people without a meal card. */
export const foodOf = perPerson((personId: string, ledger: Ledger) => {
  const seed = seeds[personId]?.(ledger.now());
  return seed ? createFood(ledger.now(), personId, seed) : null;
});
