import type { Context } from './context.ts';
import type { Account } from './ledger/account.ts';
import type { Ledger } from './ledger/orders.ts';

type Resolver = (parent: never, args: never, context: Context) => unknown;

/** Commands for tests, served at `/control/gateway/<name>`. */
export type Commands = Record<string, (ledger: Ledger, body: Record<string, unknown>) => unknown>;

/** One feature's part of the gateway. Its `schema.graphql` is in the same folder. */
export type Feature = {
  /** By type and field. */
  resolvers: Record<string, Record<string, Resolver>>;
  commands?: Commands;
};

/**
 * State that a feature keeps per person, created on first access. A reset of the sandbox replaces the
 * ledger's accounts, and thereby discards the state.
 */
export function perPerson<State>(create: (personId: string, ledger: Ledger) => State) {
  const states = new WeakMap<Ledger['accounts'], Map<string, State>>();
  return (ledger: Ledger, personId: string): State => {
    const byPerson = states.get(ledger.accounts) ?? new Map<string, State>();
    states.set(ledger.accounts, byPerson);
    const state = byPerson.get(personId) ?? create(personId, ledger);
    byPerson.set(personId, state);
    return state;
  };
}

/** The account of the command's `person`. */
export function accountOf(ledger: Ledger, { person }: Record<string, unknown>): Account {
  const account = ledger.accounts.get(String(person));
  if (!account) throw new TypeError(`Unknown person: ${String(person)}.`);
  return account;
}
