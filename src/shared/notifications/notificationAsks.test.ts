import { postpone, settle, shouldAsk, type NotificationAsks } from './notificationAsks';

const DAY = 24 * 60 * 60 * 1000;
const start = new Date('2027-03-01T12:00:00Z').getTime();

const after = (days: number) => start + days * DAY;
const never: NotificationAsks = { count: null, date: null };

test('whoever says "later" is asked once more, after a month', () => {
  expect(shouldAsk(never, start)).toBe(true);
  const once = postpone(never, start);
  expect(once).toEqual({ count: '1', date: String(start) });
  expect(shouldAsk(once, after(29))).toBe(false);
  expect(postpone(once, after(29))).toEqual(once);
  expect(shouldAsk(once, after(31))).toBe(true);
  const twice = postpone(once, after(31));
  expect(twice).toEqual({ count: '2', date: String(start) });
  expect(shouldAsk(twice, after(396))).toBe(false);
});

test('whoever has agreed is never asked again, though the closing sheet says "later"', () => {
  const settled = settle(start);
  expect(postpone(settled, start)).toEqual(settled);
  expect(shouldAsk(settled, after(365))).toBe(false);
});
