import type { OfferWallShop } from '@/data/shops';

import { addRecent, readRecentSearches, replaceRecent } from './recentSearches';
import { indexShops, searchShops } from './searchShops';

const shop = (id: number, name: string, priority: number, keywords: string[] = []) =>
  ({ id: `offer-${id}`, shop: { id, name, priority, keywords } }) as unknown as OfferWallShop;

const index = indexShops([
  shop(1, 'Choco Lubie', 3, ['chocolat', '']),
  shop(2, 'Cave Papillon', 1, ['vin', 'Chocolat']),
  shop(3, 'Pixel Pois', 2, ['chocolat', 'jeux']),
  shop(4, 'Été Indigo', 4),
]);

test.each([
  ['everything by priority for an empty text', '', [2, 3, 1, 4]],
  ['names only for one letter', 'x', [3]],
  ['names before keywords, each shop once', 'CHOCO', [1, 2, 3]],
  ['accents in any case', 'ÉTÉ', [4]],
  ['a space only as typed', 'lubie ', []],
])('finds %s', (_what, text, ids) => {
  expect(searchShops(index, text).map((entry) => entry.shop.id)).toEqual(ids);
});

const named = { endowmentId: 7, offerWallTitle: 'Cadeaux', recentlySearchedItems: ['a', 'b', 'c'] };
const other = { endowmentId: 8, recentlySearchedItems: ['z'] };

test.each([
  ['a new text', 'd', ['d', 'a', 'b']],
  ['a repeated text', 'b', ['b', 'a']],
])('puts %s first (max. 3)', (_what, text, items) => {
  expect(addRecent(named.recentlySearchedItems, text)).toEqual(items);
});

test('changes only the current offer wall’s searches', () => {
  const add = (items: readonly string[]) => addRecent(items, 'd');
  const key = { endowmentId: 5, title: 'Cadeaux' };
  expect(replaceRecent([other, named], key, add)).toEqual([
    other,
    { ...named, recentlySearchedItems: ['d', 'a', 'b'] },
  ]);
  expect(replaceRecent([other], key, add)).toEqual([
    other,
    { endowmentId: 5, recentlySearchedItems: ['d'] },
  ]);
});

test.each([
  [null, []],
  ['{"a":1}', null],
  ['[broken', null],
])('reads the stored text %s', (text, read) => expect(readRecentSearches(text)).toEqual(read));
