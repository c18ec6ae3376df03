import type { Account, PurchasedCard } from './account.ts';
import type { Ledger } from './orders.ts';

export const oppositionFeeCents = 500;

export type GiftError = { code: string; message: string };

const error = (code: string, message: string): GiftError => ({ code, message });

export const findCard = (account: Account, cardId: number): PurchasedCard | undefined =>
  account.cards.find(({ id }) => id === cardId);

/** Cancels a card with a full refund before it ships; afterwards, opposes it for a fee. */
export function cancelCard(ledger: Ledger, account: Account, cardId: number): GiftError | null {
  const card = findCard(account, cardId);
  const now = ledger.now();
  if (!card?.multiShop) return error('NOT_FOUND', 'No such multi-shop card.');
  if (card.cancelledAt || card.multiShop.opposedAt) return null;
  if (card.multiShop.shipsAt > now) {
    card.cancelledAt = now;
    refund(ledger, account, card.walletId, card.cents - card.paidByCardCents);
    return null;
  }
  card.multiShop.opposedAt = now;
  refund(ledger, account, card.walletId, card.multiShop.balanceCents - oppositionFeeCents);
  card.multiShop.balanceCents = 0;
  return null;
}

/** Refunds distributions that are still valid; the rest becomes a new distribution. */
function refund(ledger: Ledger, account: Account, walletId: number, cents: number): void {
  let remaining = Math.max(0, cents);
  const now = ledger.now();
  const latestFirst = account.distributions
    .filter(
      (distribution) =>
        distribution.walletId === walletId &&
        (distribution.endsAt ?? Infinity) > now &&
        !distribution.cancelledAt,
    )
    .sort((a, b) => (b.endsAt ?? Infinity) - (a.endsAt ?? Infinity));
  for (const distribution of latestFirst) {
    const refunded = Math.min(remaining, distribution.cents - distribution.leftCents);
    distribution.leftCents += refunded;
    remaining -= refunded;
  }
  if (remaining === 0) return;
  ledger.lastId += 1;
  account.distributions.push({
    id: ledger.lastId,
    walletId,
    cents: remaining,
    leftCents: remaining,
    createdAt: now,
    from: { organizationId: account.organizationIds[0] ?? '', reason: 'refund' },
  });
}

export function activateCard(
  ledger: Ledger,
  account: Account,
  cardId: number,
  printed: { publicToken: string; lastDigits?: string | null },
): GiftError | null {
  const card = findCard(account, cardId)?.multiShop;
  if (!card) return error('NOT_FOUND', 'No such multi-shop card.');
  if (card.shipsAt > ledger.now()) return error('NOT_SENT', 'The card has not been sent yet.');
  const isMatch =
    card.publicToken === printed.publicToken &&
    (!printed.lastDigits || card.last4 === printed.lastDigits);
  if (!isMatch) return error('WRONG_CODE', 'The code is not the one printed on the card.');
  card.activatedAt ??= ledger.now();
  return null;
}

export function unblockPin(account: Account, cardId: number): GiftError | null {
  const card = findCard(account, cardId)?.multiShop;
  if (!card?.activatedAt) return error('NOT_ACTIVE', 'The card is not active.');
  card.wrongPins = 0;
  return null;
}

export function changePhoneNumber(
  account: Account,
  cardId: number,
  phoneNumber: string,
): GiftError | null {
  const card = findCard(account, cardId)?.multiShop;
  if (!card) return error('NOT_FOUND', 'No such multi-shop card.');
  if (!/^\+?\d{6,15}$/.test(phoneNumber)) return error('BAD_REQUEST', 'Not a phone number.');
  card.address = { ...card.address, phoneNumber };
  return null;
}
