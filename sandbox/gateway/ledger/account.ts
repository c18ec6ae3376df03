import type { Texts } from '../texts.ts';
import { sum, type Grant } from './pricing.ts';

/** Money put into a wallet, by an employer or by another user. Times are milliseconds since 1970. */
export type Distribution = {
  id: number;
  walletId: number;
  cents: number;
  leftCents: number;
  createdAt: number;
  endsAt?: number;
  cancelledAt?: number;
  from:
    | { organizationId: string; reason: string }
    | { mail: string; firstName: string; lastName: string; personId?: string };
};

/** Money that the user has given to somebody else. */
export type Share = {
  id: number;
  walletId: number;
  cents: number;
  receiver: { mail: string; firstName: string; lastName: string };
  createdAt: number;
  endsAt?: number;
  cancelledAt?: number;
  canBeCancelled: boolean;
  /** The distribution that it was taken from. */
  distributionId?: number;
};

type Credit = {
  id: string;
  name: Texts;
  benefit: 'CULTURE_CHECK' | 'GIFT_CHECK';
  organizationId: string;
  cents: number;
  leftCents: number;
  startsAt: number;
  endsAt?: number;
};

export type Address = {
  firstName?: string | null;
  lastName?: string | null;
  streetLineOne?: string | null;
  streetLineTwo?: string | null;
  zipCode?: string | null;
  city?: string | null;
  country?: string | null;
  phoneNumber?: string | null;
};

/** A physical card accepted by many shops. */
export type MultiShopCard = {
  address: Address;
  pin: string;
  /** Nine digits, printed on the card. */
  publicToken: string;
  last4: string;
  shipsAt: number;
  activatedAt?: number;
  opposedAt?: number;
  wrongPins: number;
  balanceCents: number;
  pendingCents: number;
  transactions: { label: string; cents: number; at: number; merchantId: string }[];
};

export type PurchasedCard = {
  id: number;
  shopId: number;
  articleCode: string;
  orderId: string;
  walletId: number;
  cents: number;
  /** The part paid by bank card. */
  paidByCardCents: number;
  boughtAt: number;
  expiresAt: number;
  cancelledAt?: number;
  archived: boolean;
  codes: { primary: string; secondary: string } | null;
  multiShop?: MultiShopCard;
};

export type BankingCard = {
  id: number;
  brand: 'CARTES_BANCAIRES' | 'MASTERCARD' | 'VISA';
  bin: string;
  last4: string;
  expirationMonth: number;
  expirationYear: number;
};

/** Everything the gateway knows of one person. */
export type Account = {
  personId: string;
  language: 'en' | 'fr' | 'nl';
  birthDate: string;
  phoneNumber: string | null;
  organizationIds: string[];
  sharingEnabled: boolean;
  address: (Address & { label: string }) | null;
  bankDetails: { holder: string; iban: string; bic: string } | null;
  walletIds: number[];
  /** Offset from a wallet's id to the id of the person's endowment in it; 0 by default. */
  endowmentOffset?: number;
  /** A wallet without any distribution has no balance, rather than a balance of zero. */
  distributions: Distribution[];
  shares: Share[];
  credits: Credit[];
  grants: Grant[];
  cards: PurchasedCard[];
  bankingCards: BankingCard[];
  savedCents: number;
  devices: Map<string, { locale: string; timezone: string; badge: number }>;
};

export const endowmentIdOf = ({ endowmentOffset = 0 }: Account, walletId: number) =>
  walletId + endowmentOffset;

/** Requests pass either the wallet's id or the id of the person's endowment in it. */
export const findWalletId = (account: Account, id: number): number =>
  account.walletIds.find((walletId) => endowmentIdOf(account, walletId) === id) ?? id;

const isSpendable = (distribution: Distribution, now: number) =>
  distribution.cancelledAt === undefined &&
  distribution.leftCents > 0 &&
  (distribution.endsAt === undefined || distribution.endsAt > now);

/** Spendable money, in order of expiry. */
export const spendable = (account: Account, walletId: number, now: number): Distribution[] =>
  account.distributions
    .filter((distribution) => distribution.walletId === walletId && isSpendable(distribution, now))
    .sort((a, b) => (a.endsAt ?? Infinity) - (b.endsAt ?? Infinity));

/** In cents; undefined for a wallet that has never received anything. */
export function balanceOf(account: Account, walletId: number, now: number): number | undefined {
  const hasReceived = account.distributions.some((received) => received.walletId === walletId);
  if (!hasReceived) return undefined;
  return sum(spendable(account, walletId, now).map(({ leftCents }) => leftCents));
}
