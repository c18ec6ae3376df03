import { createCatalogue } from '../catalogue/catalogue.ts';
import { combine, priceItems, type Grant } from './pricing.ts';

const { shops, stocks } = createCatalogue('http://sandbox', Date.now());

const shopNamed = (name: string) => {
  const shop = [...shops.values()].find((shop) => shop.name === name);
  if (!shop) throw new Error(`There is no ${name}.`);
  return shop;
};

const combineCards = (name: string, euros: number, inStock: ReadonlyMap<string, number> = stocks) =>
  combine(shopNamed(name), euros * 100, inStock).map(
    ({ type, items }) => `${type} ${items.map(({ cents }) => cents / 100).join('+')}`,
  );

test.each([
  ['any amount', 'Lin & Lune', 37, ['EQUAL 37']],
  ['more than one card holds', 'Grand Cabas', 400, ['EQUAL 150+150+100']],
  ['a remainder below the card minimum', 'Grand Cabas', 302, ['EQUAL 150+147+5']],
  ['an amount in stock', 'Mirliflore', 45, ['EQUAL 15+30']],
  ['an amount between two in stock', 'Mirliflore', 50, ['FLOOR 15+30', 'CEIL 30+30']],
  ['more than the stock', 'Le Radis Joyeux', 200, ['FLOOR 20+50+50+50']],
  ['less than any in stock', 'Le Radis Joyeux', 10, ['CEIL 20']],
])('combines %s', (_case, name, euros, expected) => {
  expect(combineCards(name, euros)).toEqual(expected);
});

test('combines nothing when out of stock', () => {
  expect(combineCards('Mirliflore', 45, new Map())).toEqual([]);
});

const grant = (terms: Partial<Grant>): Grant => ({
  id: 'grant',
  organizationId: 'employer',
  walletId: 6,
  shopIds: [],
  usedCount: 0,
  usedCents: 0,
  ...terms,
});

test.each([
  ['half of each', grant({ ratio: 0.5 }), 3000],
  ['all but the user’s share', grant({ userPaysCents: 500 }), 4500],
  ['a set part of each', grant({ fundedCents: 800 }), 2400],
  ['no more than the ticket costs', grant({ fundedCents: 9000 }), 6000],
  ['only the tickets left', grant({ ratio: 0.5, limitCount: 5, usedCount: 4 }), 1000],
  ['only the money left', grant({ ratio: 0.5, limitCents: 2000, usedCents: 800 }), 1200],
  ['nothing once used up', grant({ ratio: 0.5, limitCount: 2, usedCount: 2 }), 0],
])('an employer pays %s', (_case, terms, expected) => {
  const items = [1, 2, 3].map(() => ({ code: 'ticket', cents: 2000 }));
  const price = priceItems(shopNamed('Parc Zigomar'), items, 0, terms);
  expect(price.grantedCents).toBe(expected);
  expect(price.totalCents).toBe(6000 - expected);
});
