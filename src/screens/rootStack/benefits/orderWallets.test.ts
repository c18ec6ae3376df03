import { getDiscountWallets, getPoolWallets } from './orderWallets';

const entry = (
  id: number,
  distributionAvailable: boolean | null,
  nextExpirationDate: string | null = null,
  priority: number | null = null,
) => ({ id, nextExpirationDate, wallet: { distributionAvailable, priority } });

const ids = (entries: { id: number }[]) => entries.map(({ id }) => id);

test('sorts the pool by expiry date, with missing dates last', () => {
  const entries = [
    entry(1, true, '2026-03-01'),
    entry(2, true),
    entry(3, true, '2026-01-01'),
    entry(4, false),
  ];
  expect(ids(getPoolWallets(entries))).toEqual([3, 1, 2]);
});

test('sorts discounts by priority, with missing priorities first', () => {
  const entries = [
    entry(1, false, null, 3),
    entry(2, null, null, 1),
    entry(3, false),
    entry(4, true),
  ];
  expect(ids(getDiscountWallets(entries))).toEqual([3, 2, 1]);
});
