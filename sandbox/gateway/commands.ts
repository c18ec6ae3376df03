import { walletById } from './catalogue/wallets.ts';
import type { Account } from './ledger/account.ts';
import { findCard } from './ledger/multiShopCards.ts';
import { settleOrders, type Ledger } from './ledger/orders.ts';

export type Commands = Record<string, (body: Record<string, unknown>) => unknown>;

/** What tests may ask of the gateway and decide about it, each by the name of its address. */
export function createCommands(ledger: Ledger): Commands {
  const accountOf = ({ person }: Record<string, unknown>): Account => {
    const account = ledger.accounts.get(String(person));
    if (!account) throw new TypeError(`Nobody is called ${String(person)}.`);
    return account;
  };

  return {
    /** Every order that arrived, the refused ones included. */
    'gateway/orders': () => {
      settleOrders(ledger);
      return [...ledger.orders.values()].map(
        ({ id, personId, walletId, shopId, status, error, walletCents, cardCents, placedAt }) => ({
          id,
          person: personId,
          walletId,
          shopId,
          status,
          errorCode: status === 'PENDING' ? undefined : error?.code,
          walletCents,
          cardCents,
          placedAt,
        }),
      );
    },

    /** Decides about the next order: `fails`, with which `code`, and how long it `takes` (ms). */
    'gateway/next-order': ({ fails, takes, code }) => {
      ledger.nextOrders.push({
        fails: typeof fails === 'boolean' ? fails : undefined,
        takes: typeof takes === 'number' ? takes : undefined,
        code: typeof code === 'number' ? code : undefined,
      });
    },

    /** An employer puts `euros` into a wallet of the `person`. */
    'gateway/receive': (body) => {
      const account = accountOf(body);
      const wallet = walletById(Number(body.walletId));
      const cents = Math.round(Number(body.euros) * 100);
      if (!wallet || !(cents > 0)) throw new TypeError('It takes a walletId and euros above zero.');
      if (!account.walletIds.includes(wallet.id)) account.walletIds.push(wallet.id);
      ledger.lastId += 1;
      account.distributions.push({
        id: ledger.lastId,
        walletId: wallet.id,
        cents,
        leftCents: cents,
        createdAt: ledger.now(),
        from: { organizationId: account.organizationIds[0] ?? '', reason: 'welcome' },
      });
    },

    /** A multi-shop card leaves now; the answer holds what is printed on it. */
    'gateway/ship-card': (body) => {
      const card = findCard(accountOf(body), Number(body.cardId))?.multiShop;
      if (!card) throw new TypeError('It takes the cardId of a multi-shop card.');
      card.shipsAt = ledger.now();
      return { publicToken: card.publicToken, last4: card.last4 };
    },

    /** The push tokens of the `person`'s phones. */
    'gateway/devices': (body) => [...accountOf(body).devices.keys()],
  };
}
