/*
 * Generates cards and a 90-day meal history for three known people, with no linked bank card.
 * `foodOf` looks up a seed by person id and hands it to `createFood`, which walks from the oldest
 * day to today with a running balance. Prices, times and merchants are computed from the number of
 * days ago, so the same clock gives the same history.
 */
import { perPerson } from '../../feature.ts';
import { endOfDay, inDays } from '../../time.ts';

/**
 * The nullable fields are null together, for a card that is still to be ordered.
 */
export type MealCard = {
  id: string | null;
  cardNumber: string | null;
  hashedCode: string | null;
  expiresAt: number | null;
  status: string;
  contactlessPayment: boolean;
};

export type Meal = {
  id: string;
  at: number;
  label: string;
  /** Above zero when money came in. */
  cents: number;
  /**
   * Paid in addition to `cents`, so the full price of a lunch is the sum of both amounts without
   * their signs.
   */
  topUpCents: number;
  /**
   * Present on refused payments, which don't lower the balance.
   */
  refusal?: string;
};

export type Food = {
  cards: MealCard[];
  dailyCents: number;
  isRestrictedOnNonWorkingDays: boolean;
  meals: Meal[];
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

const dailyLimitCents = 2_500;
const monthlyCreditCents = 18 * 950;

type Seed = {
  cards: MealCard[];
  /** Why a payment so many days ago was refused. */
  refusals?: Record<number, string>;
  isRestrictedOnNonWorkingDays?: boolean;
};

/** Lunches of the last 90 days paid from a credit on the first of each month, all adding up. */
function createFood(
  now: number,
  personId: string,
  { refusals = {}, cards, isRestrictedOnNonWorkingDays = false }: Seed,
): Food {
  const meals: Meal[] = [];
  let balance = 0;
  const add = (at: number, meal: Omit<Meal, 'at' | 'id'>) =>
    meals.push({ ...meal, at, id: `meal-${personId}-${meals.length + 1}` });

  // Going forward in time matters: a lunch can draw on money credited on an earlier day or that
  // morning.
  for (let ago = 90; ago >= 0; ago -= 1) {
    const date = new Date(inDays(now, -ago));
    // Copied first, because the later `setHours` on `date` changes it in place.
    const creditedAt = new Date(date).setHours(7, 0, 0, 0);
    // One credit at most per day, even if day 90 is also the first of a month.
    if ((ago === 90 || date.getDate() === 1) && creditedAt <= now) {
      add(creditedAt, { label: 'Titres-restaurant', cents: monthlyCreditCents, topUpCents: 0 });
      balance += monthlyCreditCents;
    }
    const isDayOff = date.getDay() === 0 || date.getDay() === 6;
    const at = date.setHours(12, 10 + ((ago * 7) % 45), 0, 0);
    // Before lunchtime, today has no meal yet.
    if (at > now) continue;
    const label = merchants[(ago * 3) % merchants.length] ?? '';
    const refusal = refusals[ago];
    // A refusal takes the place of that day's lunch, including on days off.
    if (refusal) {
      add(at, { label, cents: -1_890, topUpCents: 0, refusal });
    } else if (!isDayOff && ago % 3 !== 0) {
      // Yesterday, with `ago` at 1, a weekday lunch costs 790 + 137 = 927 cents, at 12:17 at
      // Moulin Mimosa.
      const cents = 790 + ((ago * 137) % 980);
      // Skips a lunch that the balance can't cover, so the history never goes below zero.
      if (cents > balance) continue;
      balance -= cents;
      add(at, { label, cents: -cents, topUpCents: ago === 20 ? 350 : 0 });
    }
  }
  return { cards, dailyCents: dailyLimitCents, isRestrictedOnNonWorkingDays, meals };
}

const mealCard = (
  now: number,
  personId: string,
  last4: string,
  { status = 'ACTIVE', expiresIn = 700 }: { status?: string; expiresIn?: number } = {},
): MealCard => ({
  id: `meal-card-${personId}-${last4}`,
  cardNumber: `539123******${last4}`,
  hashedCode: `**** **** **** ${last4}`,
  expiresAt: endOfDay(now, expiresIn),
  status,
  contactlessPayment: true,
});

const mealCardToOrder: MealCard = {
  id: null,
  cardNumber: null,
  hashedCode: null,
  expiresAt: null,
  status: 'NOT_ORDERED',
  contactlessPayment: false,
};

/**
 * An id that isn't listed here has no meal card, and `foodOf` gives null for it.
 */
const seeds: Record<string, (now: number) => Seed> = {
  camille: (now) => ({
    cards: [mealCard(now, 'camille', '4821')],
    refusals: { 2: 'INSUFFICIENT_FUNDS', 17: 'INCORRECT_PIN', 44: 'SHOP' },
  }),
  // Day 5 isn't a multiple of 3, so on a weekday this refusal replaces a lunch that would have
  // been paid.
  noah: (now) => ({
    cards: [mealCard(now, 'noah', '7310', { expiresIn: 25 })],
    refusals: { 5: 'EXPIRY_DATE_MISSING' },
  }),
  thomas: (now) => ({
    cards: [mealCardToOrder, mealCard(now, 'thomas', '2266')],
    isRestrictedOnNonWorkingDays: true,
  }),
};

/** Null for whoever has no meal card. */
export const foodOf = perPerson((personId, ledger) => {
  const seed = seeds[personId]?.(ledger.now());
  return seed ? createFood(ledger.now(), personId, seed) : null;
});
