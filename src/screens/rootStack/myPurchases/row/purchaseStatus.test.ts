import { addDays, addHours } from 'date-fns';

import type { PurchasedCard } from '@/data/purchasedCards';
import { makePurchasedCard } from '@/data/purchasedCards/fixtures';
import { createI18n } from '@/i18n';

import { getCardState, isOver } from './cardState';
import { getPurchaseStatus } from './purchaseStatus';

const i18n = createI18n('en');
const now = Date.parse('2026-05-20T12:00:00Z');
const inDays = (days: number) => addDays(now, days).toISOString();

const multi = { type: 'MULTI', expirationDate: inDays(200) } as const;
const sent = { ...multi, expeditionDate: inDays(-9) };
const active = { ...sent, activationDate: inDays(-5) };
const balance = (value: string) => ({
  currentBalanceAmount: { value, currency: 'EUR' },
  authorizedBalanceAmount: null,
  authorizationsAmount: null,
  calculationDate: null,
});

type Case = [
  what: string,
  card: Partial<PurchasedCard>,
  text: string | undefined,
  expected: { isOver?: boolean; expiresSoon?: boolean; isArchived?: boolean },
];

test.each<Case>([
  ['usable', { expirationDate: inDays(30) }, 'Expires on: 2026-06-19', {}],
  [
    'about to expire',
    { expirationDate: inDays(10) },
    'Expires on: 2026-05-30',
    { expiresSoon: true },
  ],
  ['archived', { expirationDate: inDays(10) }, 'Archived', { isArchived: true }],
  ['without an end', {}, undefined, {}],
  ['with an end that cannot be read', { expirationDate: 'soon' }, undefined, {}],
  ['expired', { expirationDate: inDays(-1) }, 'Expired on: 2026-05-19', { isOver: true }],
  ['paid back', { cancellationDate: inDays(-1) }, 'Refunded on: 2026-05-19', { isOver: true }],
  ['a multi-shop card to be sent', multi, 'In preparation', {}],
  [
    'cancelled before',
    { ...multi, cancellationDate: inDays(-1) },
    'Shipment cancelled',
    { isOver: true },
  ],
  ['sent', sent, 'Shipped', {}],
  [
    'blocked on its way',
    { ...sent, oppositionDate: inDays(-1) },
    'Stopped on: 2026-05-19',
    { isOver: true },
  ],
  ['in use', { ...active, balance: balance('12') }, 'Expires on: 2026-12-06', {}],
  [
    'past its end',
    { ...active, expirationDate: inDays(-1) },
    'Expired on: 2026-05-19',
    { isOver: true },
  ],
  ['used up', { ...active, balance: balance('0') }, 'Funds exhausted', {}],
  ['activated before it is sent', { ...active, expeditionDate: null }, 'In preparation', {}],
  [
    'activated, and sent on a day that could not be read',
    { ...active, expeditionDate: undefined, balance: balance('0') },
    'Funds exhausted',
    {},
  ],
])('%s', (_what, changes, text, { isArchived, ...expected }) => {
  const card = makePurchasedCard(changes);
  const state = getCardState(card, now, { isArchived });
  expect(getPurchaseStatus(i18n, card, state)?.text).toBe(text);
  expect({ isOver: isOver(state), expiresSoon: state.expiresSoon }).toEqual({
    isOver: false,
    expiresSoon: false,
    ...expected,
  });
});

test('a card is new for a day, and only where it can be used', () => {
  const bought = (hours: number) =>
    makePurchasedCard({ consumptionDate: addHours(now, -hours).toISOString() });
  expect(getCardState(bought(23), now).isNew).toBe(true);
  expect(getCardState(bought(25), now).isNew).toBe(false);
  expect(getCardState(bought(23), now, { isArchived: true }).isNew).toBe(false);
  expect(getCardState(bought(23), now, { isInProgress: true }).isNew).toBe(false);
});
