import { checkIsSelf, gatewayError, pageOf, type Context, type Page } from '../../context.ts';
import type { Feature } from '../../feature.ts';
import { toMoney } from '../../money.ts';
import { toMoment } from '../../time.ts';
import { foodOf, type Food, type Meal, type MealCard } from './start.ts';

const holidays = ['01-01', '05-01', '05-08', '07-14', '08-15', '11-01', '11-11', '12-25'];

const isNonWorkingDay = (now: number) => {
  const date = new Date(now);
  const day = `${date.getMonth() + 1}-${date.getDate()}`.replace(/\b\d\b/g, '0$&');
  return date.getDay() === 0 || holidays.includes(day);
};

const isToday = (at: number, now: number) =>
  new Date(at).toDateString() === new Date(now).toDateString();

const balanceOf = ({ meals }: Food) =>
  meals.reduce((sum, meal) => (meal.refusal ? sum : sum + meal.cents + meal.topUpCents), 0);

const ownFood = ({ ledger, person }: Context): Food => {
  const food = foodOf(ledger, person.id);
  if (food) return food;
  throw gatewayError('NOT_FOUND', 'The user has no meal card.');
};

const serveMealCard = (card: MealCard) => ({
  ...card,
  expirationDate: toMoment(card.expiresAt ?? undefined),
});

const serveMeal = (meal: Meal, hashedCode: string | null | undefined) => ({
  id: meal.id,
  status: meal.refusal ? 'DECLINED' : 'ACCEPTED',
  type: meal.cents > 0 ? 'CREDIT' : 'DEBIT',
  date: toMoment(meal.at),
  label: meal.label,
  hashedCode,
  amount: meal.cents / 100,
  total: Math.abs(meal.cents) / 100,
  topupAmount: meal.topUpCents > 0 ? meal.topUpCents / 100 : null,
  errorStatus: meal.refusal ?? null,
  details: null,
});

type TransactionsInput = Page & {
  beneficiaryId: string;
  sort?: { field: string; direction: 'ASC' | 'DESC' } | null;
};

const queries = {
  foodBalance: (_root: unknown, { beneficiaryId }: { beneficiaryId: string }, context: Context) => {
    checkIsSelf(context, beneficiaryId);
    const food = ownFood(context);
    const now = context.ledger.now();
    const total = balanceOf(food);
    const spentToday = food.meals
      .filter((meal) => meal.cents < 0 && !meal.refusal && isToday(meal.at, now))
      .reduce((sum, meal) => sum - meal.cents, 0);
    return {
      isNonWorkingDay: isNonWorkingDay(now),
      isRestrictedOnNonWorkingDays: food.isRestrictedOnNonWorkingDays,
      shareDailyBalanceValue: toMoney(food.dailyCents),
      totalDailyBalanceValue: toMoney(Math.max(0, Math.min(total, food.dailyCents - spentToday))),
      totalBalanceValue: toMoney(total),
    };
  },

  foodTransactions: (
    _root: unknown,
    { queryInput }: { queryInput: TransactionsInput },
    context: Context,
  ) => {
    checkIsSelf(context, queryInput.beneficiaryId);
    const { cards, meals } = ownFood(context);
    const turn = queryInput.sort?.direction === 'ASC' ? 1 : -1;
    const sorted = [...meals].sort((a, b) => (a.at - b.at) * turn);
    const hashedCode = cards.find((card) => card.hashedCode)?.hashedCode;
    return {
      pageIndex: queryInput.pageIndex,
      pageSize: queryInput.pageSize,
      totalPages: Math.ceil(meals.length / queryInput.pageSize),
      totalItems: meals.length,
      items: pageOf(sorted, queryInput).map((meal) => serveMeal(meal, hashedCode)),
    };
  },

  foodCustomerCards: (
    _root: unknown,
    { beneficiaryId }: { beneficiaryId: string },
    context: Context,
  ) => {
    checkIsSelf(context, beneficiaryId);
    return { items: ownFood(context).cards.map(serveMealCard) };
  },
};

const foodIsUserWalletExists = (_user: unknown, _args: unknown, { ledger, person }: Context) =>
  foodOf(ledger, person.id) !== null;

export const mealCard: Feature = {
  resolvers: { Query: queries, AuthenticatedUser: { foodIsUserWalletExists } },
};
