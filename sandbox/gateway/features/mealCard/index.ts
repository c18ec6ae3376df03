/*
 * Joins the meal card operations into one feature and adds the queries for balance, transactions
 * and cards. Resolvers read the current user's food data and convert cents and timestamps to the
 * formats that clients get. The commands drive the sandbox itself: they find a person by the
 * request body, then replace the cards or make a payment on the same data that the resolvers read.
 * A payment made by command therefore shows up in the next query.
 */
import { pageOf, type Context, type Page } from '../../context.ts';
import { accountOf, type Commands, type Feature } from '../../feature.ts';
import type { Ledger } from '../../ledger/orders.ts';
import { toMoney } from '../../money.ts';
import { inLanguage, type Language } from '../../texts.ts';
import { toIsoTime } from '../../time.ts';
import { cardMutations, cardQueries } from './cards.ts';
import { createMealCard, foodOf, type Transaction } from './food.ts';
import { balanceOf, getDailyBalance, isNonWorkingDay, pay } from './payments.ts';
import { topUpMutations, topUpQueries } from './topUp.ts';
import { getUserFood, serveMealCard } from './userFood.ts';

/**
 * `amount` is the signed part on the meal card, while `total` is the unsigned price with the
 * top-up. With `cents` at -1,570 and `topUpCents` at 350, `amount` is -15.7, `total` 19.2 and
 * `topupAmount` 3.5.
 */
const serveTransaction = (
  { id, at, label, hashedCode, cents, topUpCents, refusal }: Transaction,
  language: Language,
) => ({
  id,
  status: refusal ? 'DECLINED' : 'ACCEPTED',
  type: cents > 0 ? 'CREDIT' : 'DEBIT',
  date: toIsoTime(at),
  label: typeof label === 'string' ? label : inLanguage(label, language),
  hashedCode,
  amount: cents / 100,
  total: (Math.abs(cents) + topUpCents) / 100,
  topupAmount: topUpCents > 0 ? topUpCents / 100 : null,
  errorStatus: refusal ?? null,
  details: null,
});

type TransactionsInput = Page & {
  beneficiaryId: string;
  sort?: { field: string; direction: 'ASC' | 'DESC' } | null;
};

const queries = {
  foodBalance: (_root: unknown, { beneficiaryId }: { beneficiaryId: string }, context: Context) => {
    const food = getUserFood(context, beneficiaryId);
    // Read once, so that the day-off check and the daily balance can't fall on different sides of
    // midnight.
    const now = context.ledger.now();
    return {
      isNonWorkingDay: isNonWorkingDay(now),
      isRestrictedOnNonWorkingDays: food.isRestrictedOnNonWorkingDays,
      shareDailyBalanceValue: toMoney(food.dailyCents),
      totalDailyBalanceValue: toMoney(getDailyBalance(food, now)),
      totalBalanceValue: toMoney(balanceOf(food)),
    };
  },

  foodTransactions: (
    _root: unknown,
    { queryInput }: { queryInput: TransactionsInput },
    context: Context,
  ) => {
    const { transactions } = getUserFood(context, queryInput.beneficiaryId);
    // Newest first, unless ascending order is asked for.
    const direction = queryInput.sort?.direction === 'ASC' ? 1 : -1;
    // Sorts a copy, because `sort` works in place and would reorder the stored history.
    const sorted = [...transactions].sort((a, b) => (a.at - b.at) * direction);
    // Totals count the full history, not the page: 45 transactions at 20 per page make 3 pages.
    return {
      pageIndex: queryInput.pageIndex,
      pageSize: queryInput.pageSize,
      totalPages: Math.ceil(transactions.length / queryInput.pageSize),
      totalItems: transactions.length,
      items: pageOf(sorted, queryInput).map((transaction) =>
        serveTransaction(transaction, context.language),
      ),
    };
  },

  foodCustomerCards: (
    _root: unknown,
    { beneficiaryId }: { beneficiaryId: string },
    context: Context,
  ) => {
    const { cards } = getUserFood(context, beneficiaryId);
    // An empty list is served as null. This happens after `meal-cards` was called without
    // statuses.
    return cards.length > 0 ? { items: cards.map(serveMealCard) } : null;
  },
};

/**
 * Asks `foodOf` directly, since having no meal card is a normal answer here and not a failure.
 */
const foodIsUserWalletExists = (_user: unknown, _args: unknown, { ledger, person }: Context) =>
  foodOf(ledger, person.id) !== null;

/**
 * For commands, which name a person in the body instead of having a signed-in user. Throws for
 * someone without a meal card, so commands can't create one from nothing.
 */
function getFood(ledger: Ledger, body: Record<string, unknown>) {
  const food = foodOf(ledger, accountOf(ledger, body).personId);
  if (!food) throw new TypeError(`${String(body.person)} has no meal card.`);
  return food;
}

const commands: Commands = {
  /** Gives the `person` one card per entry of `statuses`, expiring in `expiresIn` days. */
  'meal-cards': (ledger, body) => {
    const statuses = Array.isArray(body.statuses) ? body.statuses.map(String) : [];
    // Undefined lets the default of `createMealCard` apply, 700 days.
    const expiresIn = typeof body.expiresIn === 'number' ? body.expiresIn : undefined;
    const food = getFood(ledger, body);
    // Replaces the cards but keeps transactions and top-up. The cards end in 1001, 1002 and so on,
    // so the PIN of the second one is 2001.
    food.cards = statuses.map((status, index) =>
      createMealCard(ledger.now(), String(body.person), String(1001 + index), {
        status,
        expiresIn,
      }),
    );
  },

  /**
   * The `person` pays for lunch, with a `pin` or contactless. With `isTopUpUnpaid`, the bank later
   * refuses the top-up. Returns the reason if the payment itself is refused.
   */
  'pay-lunch': (ledger, body) => {
    const food = getFood(ledger, body);
    // Takes the first card that exists, whatever its status, so a locked or lost card reaches
    // `pay` and gets its refusal recorded.
    const card = food.cards.find(({ id }) => id);
    // Rounding matters: 19.99 * 100 is slightly less than 1,999 in floating point.
    const cents = Math.round(Number(body.euros) * 100);
    // Written as a negation so that NaN, from a missing or non-numeric `euros`, is rejected too.
    if (!card || !(cents > 0)) throw new TypeError('Expected a card and a positive amount.');
    const { label = 'Nouille Bleue', pin, isTopUpUnpaid } = body;
    // `pin` must stay undefined when absent, as that means contactless. Turned into a string, it
    // would count as a wrong PIN.
    const payment = {
      label: String(label),
      cents,
      pin: pin === undefined ? undefined : String(pin),
      isTopUpUnpaid: isTopUpUnpaid === true,
    };
    return { refusal: pay(food, card, payment, ledger.now()).refusal ?? null };
  },
};

export const mealCard: Feature = {
  commands,
  resolvers: {
    Query: { ...queries, ...cardQueries, ...topUpQueries },
    Mutation: { ...cardMutations, ...topUpMutations },
    AuthenticatedUser: { foodIsUserWalletExists },
  },
};
