import { addShop } from './goodDealShops';

test("stores each user's shops once, the latest last", () => {
  const first = addShop(undefined, undefined, { id: '1', date: '10' });
  expect(first).toEqual([{ user: '', shops: [{ id: '1', date: '10' }] }]);
  expect(addShop(first, undefined, { id: '2', date: '20' })).toBe(first);

  const second = addShop(first, 'lea', { id: '1', date: '20' });
  const third = addShop(second, 'lea', { id: '2', date: '30' });
  expect(addShop(third, 'lea', { id: '1', date: '40' })).toEqual([
    first[0],
    {
      user: 'lea',
      shops: [
        { id: '2', date: '30' },
        { id: '1', date: '40' },
      ],
    },
  ]);
});
