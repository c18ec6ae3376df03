import { GraphQLError } from 'graphql';

import type { Account } from './ledger/account.ts';
import type { Ledger } from './ledger/orders.ts';
import type { Person } from './people.ts';
import type { Language } from './texts.ts';

/** What every resolver is given besides its arguments. */
export type Context = {
  baseUrl: string;
  /** The payment service has an address of its own, as it has in life. */
  paymentSite: string;
  ledger: Ledger;
  person: Person;
  account: Account;
  language: Language;
  /** A file that the app has stored, by the key that it was given. */
  readStored: (key: string) => { body: Buffer; type: string; name: string } | undefined;
  /** Whether the payment service has heard a yes to one of its sheets. */
  isConfirmed: (intentId: string) => boolean;
  /** Its id opens the identity provider's pages for changes, once. */
  issueSingleUseToken: (personId: string) => string;
};

export type ErrorCode =
  'BAD_REQUEST' | 'FAILED_PRECONDITION' | 'NOT_FOUND' | 'PERMISSION_DENIED' | 'UNAUTHENTICATED';

/** Some operations' callers read `code`, others `errorType`. */
export const gatewayError = (
  code: ErrorCode,
  message: string,
  extensions: Record<string, unknown> = {},
): GraphQLError =>
  new GraphQLError(message, { extensions: { code, errorType: code, ...extensions } });

/** Several operations name the person they are about; nobody may ask about another one. */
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
