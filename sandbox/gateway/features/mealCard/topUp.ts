/*
 * Handles the bank card that pays what the meal card can't: linking it, switching it on or off,
 * and settling refused top-ups. Linking and settling take two steps. A payment sheet is requested
 * first, which stores an intent in the user's `TopUp`; once the context reports that intent as
 * confirmed, the follow-up mutation uses it up and sets the status to ACTIVATED.
 */
import { gatewayError, type Context } from '../../context.ts';
import { toMoney } from '../../money.ts';
import { toIsoTime } from '../../time.ts';
import { createBankCard, type TopUp } from './food.ts';
import { getUserFood } from './userFood.ts';

type Beneficiary = { beneficiaryId: string };

/** What the payment sheet needs. The intent's id is the part of `clientSecret` before "_secret". */
function createIntent(topUp: TopUp, kind: 'seti' | 'pi', { ledger, person }: Context) {
  // The counter lives on the ledger, so raising it first gives each intent a new id.
  ledger.lastId += 1;
  const id = `${kind}_${ledger.lastId}`;
  // Fixes the amount owed at this moment, which `settleUnpaid` later deducts. A "seti" intent
  // links a card and pays nothing.
  topUp.intents.set(id, kind === 'pi' ? topUp.unpaidCents : 0);
  return {
    clientSecret: `${id}_secret_${ledger.lastId}`,
    customer: `customer-${person.id}`,
    ephemeralKey: `key-${ledger.lastId}`,
    publishableKey: 'pk_sandbox',
  };
}

const topUpOf = (context: Context, { beneficiaryId }: Beneficiary) =>
  getUserFood(context, beneficiaryId).topUp;

function readTopUp(_root: unknown, args: Beneficiary, context: Context) {
  const { status, bankCards, unpaidCents } = topUpOf(context, args);
  // No status means that no card was ever linked. After unlinking, the status is DEACTIVATED and
  // `tokenizedCards` is null instead.
  if (!status) return null;
  const tokenizedCards = bankCards.map(({ token, last4, expiresAt, label }) => ({
    token,
    label,
    lastDigitCard: `#### ${last4}`,
    expirationDate: toIsoTime(expiresAt),
    userUuid: context.person.id,
  }));
  return {
    tokenizedCards: tokenizedCards.length > 0 ? tokenizedCards : null,
    topupStatusEnum: { status },
    unpaidAmount: unpaidCents > 0 ? toMoney(unpaidCents) : null,
  };
}

type CardInput = { queryInput: { label: string; setupIntentId: string; userUuid: string } };

function linkCard(_root: unknown, { queryInput }: CardInput, context: Context) {
  const topUp = topUpOf(context, { beneficiaryId: queryInput.userUuid });
  const { setupIntentId } = queryInput;
  // `delete` returns false for an unknown or already used id, so an intent links a card once.
  // Confirmation is tested first, which keeps an unconfirmed intent for another try.
  if (!context.isIntentConfirmed(setupIntentId) || !topUp.intents.delete(setupIntentId)) {
    throw gatewayError('BAD_REQUEST', 'The card has not been confirmed in the payment sheet.');
  }
  // A new card replaces the previous one, so there is at most one.
  topUp.bankCards = [createBankCard(context.ledger.now(), queryInput.label)];
  topUp.status = 'ACTIVATED';
  return true;
}

function settleUnpaid(_root: unknown, args: Beneficiary, context: Context) {
  const topUp = topUpOf(context, args);
  // Copied to an array, so intents can be deleted from the map in the loop below. Intents for
  // linking a card are passed over.
  const paid = [...topUp.intents].filter(
    ([id]) => id.startsWith('pi_') && context.isIntentConfirmed(id),
  );
  for (const [id, cents] of paid) {
    topUp.unpaidCents -= cents;
    topUp.intents.delete(id);
  }
  // False if nothing was confirmed or if a debt remains; a partial payment is still deducted.
  if (paid.length === 0 || topUp.unpaidCents > 0) return false;
  // Two confirmed sheets for the same 1,250 cents would bring the debt to -1,250, so it is set
  // back to 0.
  topUp.unpaidCents = 0;
  topUp.status = 'ACTIVATED';
  return true;
}

type StatusChange = Beneficiary & { queryInput: { status: TopUp['status'] } };

function changeStatus(_root: unknown, args: StatusChange, context: Context) {
  const topUp = topUpOf(context, args);
  // INACTIVATED marks an unpaid top-up, which has to be settled and can't just be switched back
  // on. Without a linked card there is nothing to switch.
  if (topUp.status === 'INACTIVATED' || topUp.bankCards.length === 0) return false;
  topUp.status = args.queryInput.status;
  return true;
}

function unlinkCards(_root: unknown, args: Beneficiary, context: Context) {
  const topUp = topUpOf(context, args);
  topUp.bankCards = [];
  topUp.status = 'DEACTIVATED';
  return true;
}

export const topUpQueries = { informationsTopUp: readTopUp };

export const topUpMutations = {
  paymentSheet: (_root: unknown, args: Beneficiary, context: Context) =>
    createIntent(topUpOf(context, args), 'seti', context),
  createTokenizedCard: linkCard,
  regularizeNotPaidTransactionsTopUp: (_root: unknown, args: Beneficiary, context: Context) => {
    const topUp = topUpOf(context, args);
    // The debt doesn't change between the two reads, so `amount` equals what the intent will pay.
    return { ...createIntent(topUp, 'pi', context), amount: toMoney(topUp.unpaidCents) };
  },
  regularizeTokenizedCards: settleUnpaid,
  updateStatusTopUp: changeStatus,
  deleteTokenizedCards: unlinkCards,
};
