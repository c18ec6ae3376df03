/*
 * Lets a user lock, block, unblock and activate meal cards and look up a PIN. Each operation finds
 * a card through the user's food data, checks its status or printed code, and changes the card
 * object in place before serving it. The status written by one operation decides what a later one
 * accepts. `withInput` adapts these functions to the resolver signature.
 */
import { gatewayError, type Context } from '../../context.ts';
import { pinOf, printedCodeOf } from './food.ts';
import { getUserCard, getUserFood, serveMealCard } from './userFood.ts';

type CardInput = { beneficiaryId: string; cardId: string };
type Update = CardInput & {
  status: string;
  contactlessPayment: boolean;
  isLockUnlockCard: boolean;
  isContactLessChange: boolean;
};
type PrintedCode = { beneficiaryId: string; cardNumberValidation: string };

/** Unwraps the `queryInput` argument, which all operations on cards take. */
const withInput =
  <Input, Result>(resolve: (input: Input, context: Context) => Result) =>
  (_root: unknown, { queryInput }: { queryInput: Input }, context: Context) =>
    resolve(queryInput, context);

/**
 * LOST, STOLEN and INACTIVE are absent, so `updateCard` refuses cards in those states.
 */
const lockableStatuses = ['ACTIVE', 'LOCKED', 'RENEW', 'BLOCKED'];

function updateCard(input: Update, context: Context) {
  const card = getUserCard(context, input);
  if (!lockableStatuses.includes(card.status)) {
    throw gatewayError('FAILED_PRECONDITION', 'This card can no longer be changed.');
  }
  // The two flags tell which field the client means to change. Without its flag, a `status` or
  // `contactlessPayment` in the input is ignored.
  if (input.isLockUnlockCard) card.status = input.status === 'LOCKED' ? 'LOCKED' : 'ACTIVE';
  if (input.isContactLessChange) card.contactlessPayment = input.contactlessPayment;
  return serveMealCard(card);
}

function blockCard(input: CardInput & { cardBlockingReason: string }, context: Context) {
  const card = getUserCard(context, input);
  // Reasons other than STOLEN count as LOST. Both statuses fall outside `lockableStatuses`, so
  // unlocking can't bring the card back.
  card.status = input.cardBlockingReason === 'STOLEN' ? 'STOLEN' : 'LOST';
  return serveMealCard(card);
}

function unblockPin(input: CardInput, context: Context) {
  const card = getUserCard(context, input);
  if (card.status !== 'BLOCKED') return null;
  card.status = 'ACTIVE';
  // Without this reset the count would still be 3 after a block, and the next wrong PIN would
  // block the card again at once.
  card.wrongPins = 0;
  return serveMealCard(card);
}

/** Identifies the card by the code printed on its back. */
function activateCard({ beneficiaryId, cardNumberValidation }: PrintedCode, context: Context) {
  // Restricting the search to INACTIVE cards keeps a printed code from reviving a lost or stolen
  // card.
  const card = getUserFood(context, beneficiaryId).cards.find(
    (card) => card.status === 'INACTIVE' && printedCodeOf(card) === cardNumberValidation,
  );
  if (!card) throw gatewayError('BAD_REQUEST', 'No card has this code.');
  card.status = 'ACTIVE';
  return [serveMealCard(card)];
}

function readPin(input: CardInput & PrintedCode, context: Context) {
  const card = getUserCard(context, input);
  // A wrong code gives a null `pin`, not an error. The card ending in 4821 needs 123454821 and
  // answers 1284.
  return { pin: printedCodeOf(card) === input.cardNumberValidation ? pinOf(card) : null };
}

export const cardQueries = { pinCode: withInput(readPin) };

export const cardMutations = {
  updateCustomerCard: withInput(updateCard),
  blockCustomerCard: withInput(blockCard),
  unblockPin: withInput(unblockPin),
  activateCustomerCard: withInput(activateCard),
};
