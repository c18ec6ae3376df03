import { addDays, addHours } from 'date-fns';

import type { PurchasedCard } from '@/data/purchasedCards';
import { makePurchasedCard } from '@/data/purchasedCards/fixtures';
import { createI18n } from '@/i18n';

import { getCardState, isGreyedOut } from './cardState';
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
  expected: { isGreyedOut?: boolean; expiresSoon?: boolean; isArchived?: boolean },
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
  ['no end date', {}, undefined, {}],
  ['unreadable end date', { expirationDate: 'soon' }, undefined, {}],
  ['expired', { expirationDate: inDays(-1) }, 'Expired on: 2026-05-19', { isGreyedOut: true }],
  ['refunded', { cancellationDate: inDays(-1) }, 'Refunded on: 2026-05-19', { isGreyedOut: true }],
  ['an unsent multi-shop card', multi, 'In preparation', {}],
  [
    'never shipped',
    { ...multi, cancellationDate: inDays(-1) },
    'Shipment cancelled',
    { isGreyedOut: true },
  ],
  ['sent', sent, 'Shipped', {}],
  [
    'blocked in transit',
    { ...sent, oppositionDate: inDays(-1) },
    'Stopped on: 2026-05-19',
    { isGreyedOut: true },
  ],
  ['in use', { ...active, balance: balance('12') }, 'Expires on: 2026-12-06', {}],
  [
    'expired card',
    { ...active, expirationDate: inDays(-1) },
    'Expired on: 2026-05-19',
    { isGreyedOut: true },
  ],
  ['used up', { ...active, balance: balance('0') }, 'Funds exhausted', {}],
  ['activated before shipment', { ...active, expeditionDate: null }, 'In preparation', {}],
  [
    'activated, with an unreadable shipping date',
    { ...active, expeditionDate: undefined, balance: balance('0') },
    'Funds exhausted',
    {},
  ],
])('%s', (_what, changes, text, { isArchived, ...expected }) => {
  const card = makePurchasedCard(changes);
  const state = getCardState(card, now, { isArchived });
  expect(getPurchaseStatus(i18n, card, state)?.text).toBe(text);
  expect({ isGreyedOut: isGreyedOut(state), expiresSoon: state.expiresSoon }).toEqual({
    isGreyedOut: false,
    expiresSoon: false,
    ...expected,
  });
});

test('marks a card as new for a day, if it is usable', () => {
  const bought = (hours: number) =>
    makePurchasedCard({ consumptionDate: addHours(now, -hours).toISOString() });
  expect(getCardState(bought(23), now).isNew).toBe(true);
  expect(getCardState(bought(25), now).isNew).toBe(false);
  expect(getCardState(bought(23), now, { isArchived: true }).isNew).toBe(false);
  expect(getCardState(bought(23), now, { isInProgress: true }).isNew).toBe(false);
});
