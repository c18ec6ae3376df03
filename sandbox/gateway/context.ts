import { GraphQLError } from 'graphql';

import type { Account } from './ledger/account.ts';
import type { Ledger } from './ledger/orders.ts';
import type { Person } from './people.ts';
import type { Language } from './texts.ts';

/** The GraphQL context of every resolver. */
export type Context = {
  baseUrl: string;
  /** The payment service has an origin of its own, as in production. */
  paymentSite: string;
  ledger: Ledger;
  person: Person;
  account: Account;
  language: Language;
  /** Looks up a file that the app uploaded, by its storage key. */
  readUpload: (key: string) => { body: Buffer; type: string; name: string } | undefined;
  /** Whether the user confirmed this intent in the payment sheet. */
  isIntentConfirmed: (intentId: string) => boolean;
  /** Returns a token for one visit to the identity provider's page for changing credentials. */
  issueSingleUseToken: (personId: string) => string;
};

type ErrorCode =
  'BAD_REQUEST' | 'FAILED_PRECONDITION' | 'NOT_FOUND' | 'PERMISSION_DENIED' | 'UNAUTHENTICATED';

/** Callers read `code` or `errorType`, depending on the operation. */
export const gatewayError = (
  code: ErrorCode,
  message: string,
  extensions: Record<string, unknown> = {},
): GraphQLError =>
  new GraphQLError(message, { extensions: { code, errorType: code, ...extensions } });

/** Rejects an operation on behalf of another user. A missing id stands for the signed-in user. */
export function checkIsSelf({ person }: Context, beneficiaryId: string | null | undefined): void {
  if (beneficiaryId && beneficiaryId !== person.id) {
    throw gatewayError('PERMISSION_DENIED', 'This belongs to someone else.');
  }
}

export type Page = { pageIndex: number; pageSize: number };

export function pageOf<Item>(items: readonly Item[], { pageIndex, pageSize }: Page): Item[] {
  if (pageIndex < 0 || pageSize < 1) throw gatewayError('BAD_REQUEST', 'There is no such page.');
  return items.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize);
}
