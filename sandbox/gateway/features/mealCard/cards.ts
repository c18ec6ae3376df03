import { gatewayError, type Context } from '../../context.ts';
import { ownCard, ownFood, serveMealCard } from './own.ts';
import { pinOf, printedCodeOf } from './start.ts';

type CardInput = { beneficiaryId: string; cardId: string };
type Update = CardInput & {
  status: string;
  contactlessPayment: boolean;
  isLockUnlockCard: boolean;
  isContactLessChange: boolean;
};
type Printed = { beneficiaryId: string; cardNumberValidation: string };

const withInput =
  <Input, Answer>(answer: (input: Input, context: Context) => Answer) =>
  (_root: unknown, { queryInput }: { queryInput: Input }, context: Context) =>
    answer(queryInput, context);

const canBeLocked = ['ACTIVE', 'LOCKED', 'RENEW', 'BLOCKED'];

function updateCard(input: Update, context: Context) {
  const card = ownCard(context, input);
  if (!canBeLocked.includes(card.status)) {
    throw gatewayError('FAILED_PRECONDITION', 'This card can no longer be changed.');
  }
  if (input.isLockUnlockCard) card.status = input.status === 'LOCKED' ? 'LOCKED' : 'ACTIVE';
  if (input.isContactLessChange) card.contactlessPayment = input.contactlessPayment;
  return serveMealCard(card);
}

function blockCard(input: CardInput & { cardBlockingReason: string }, context: Context) {
  const card = ownCard(context, input);
  card.status = input.cardBlockingReason === 'STOLEN' ? 'STOLEN' : 'LOST';
  return serveMealCard(card);
}

function unblockPin(input: CardInput, context: Context) {
  const card = ownCard(context, input);
  if (card.status !== 'BLOCKED') return null;
  card.status = 'ACTIVE';
  card.wrongPins = 0;
  return serveMealCard(card);
}

/** Identifies the card by the code printed on its back. */
function activateCard({ beneficiaryId, cardNumberValidation }: Printed, context: Context) {
  const card = ownFood(context, beneficiaryId).cards.find(
    (one) => one.status === 'INACTIVE' && printedCodeOf(one) === cardNumberValidation,
  );
  if (!card) throw gatewayError('BAD_REQUEST', 'No card has this code.');
  card.status = 'ACTIVE';
  return [serveMealCard(card)];
}

function readPin(input: CardInput & Printed, context: Context) {
  const card = ownCard(context, input);
  return { pin: printedCodeOf(card) === input.cardNumberValidation ? pinOf(card) : null };
}

export const cardQueries = { pinCode: withInput(readPin) };

export const cardMutations = {
  updateCustomerCard: withInput(updateCard),
  blockCustomerCard: withInput(blockCard),
  unblockPin: withInput(unblockPin),
  activateCustomerCard: withInput(activateCard),
};
