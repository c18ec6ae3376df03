import { checkIsSelf, gatewayError, type Context } from '../../context.ts';
import { toIsoTime } from '../../time.ts';
import { foodOf, type Food, type MealCard } from './food.ts';

/** The signed-in user's meal card data; throws for any other `beneficiaryId`. */
export function getUserFood(context: Context, beneficiaryId: string | null | undefined): Food {
  checkIsSelf(context, beneficiaryId);
  const food = foodOf(context.ledger, context.person.id);
  if (food) return food;
  throw gatewayError('NOT_FOUND', 'The user has no meal card.');
}

export function getUserCard(context: Context, input: { beneficiaryId: string; cardId: string }) {
  const card = getUserFood(context, input.beneficiaryId).cards.find(
    ({ id }) => id === input.cardId,
  );
  if (card) return card;
  throw gatewayError('NOT_FOUND', 'There is no such card.');
}

export const serveMealCard = ({ expiresAt, wrongPins: _, ...card }: MealCard) => ({
  ...card,
  expirationDate: toIsoTime(expiresAt ?? undefined),
});
