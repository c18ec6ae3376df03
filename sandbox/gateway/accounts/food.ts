import type { Food, Meal, MealCard } from '../ledger/account.ts';
import { endOfDay, inDays } from '../time.ts';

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
export function createFood(
  now: number,
  personId: string,
  { refusals = {}, cards, isRestrictedOnNonWorkingDays = false }: Seed,
): Food {
  const meals: Meal[] = [];
  let balance = 0;
  const add = (at: number, meal: Omit<Meal, 'at' | 'id'>) =>
    meals.push({ ...meal, at, id: `meal-${personId}-${meals.length + 1}` });

  for (let ago = 90; ago >= 0; ago -= 1) {
    const date = new Date(inDays(now, -ago));
    const creditedAt = new Date(date).setHours(7, 0, 0, 0);
    if ((ago === 90 || date.getDate() === 1) && creditedAt <= now) {
      add(creditedAt, { label: 'Titres-restaurant', cents: monthlyCreditCents, topUpCents: 0 });
      balance += monthlyCreditCents;
    }
    const isDayOff = date.getDay() === 0 || date.getDay() === 6;
    const at = date.setHours(12, 10 + ((ago * 7) % 45), 0, 0);
    if (at > now) continue;
    const label = merchants[(ago * 3) % merchants.length] ?? '';
    const refusal = refusals[ago];
    if (refusal) {
      add(at, { label, cents: -1_890, topUpCents: 0, refusal });
    } else if (!isDayOff && ago % 3 !== 0) {
      const cents = 790 + ((ago * 137) % 980);
      if (cents > balance) continue;
      balance -= cents;
      add(at, { label, cents: -cents, topUpCents: ago === 20 ? 350 : 0 });
    }
  }
  return { cards, dailyCents: dailyLimitCents, isRestrictedOnNonWorkingDays, meals };
}

export const mealCard = (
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

export const mealCardToOrder: MealCard = {
  id: null,
  cardNumber: null,
  hashedCode: null,
  expiresAt: null,
  status: 'NOT_ORDERED',
  contactlessPayment: false,
};
