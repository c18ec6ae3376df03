import { postpone, settle, shouldAsk, type NotificationAsks } from './notificationAsks';

const DAY = 24 * 60 * 60 * 1000;
const start = new Date('2027-03-01T12:00:00Z').getTime();

beforeEach(() => jest.useFakeTimers({ now: start }));
afterEach(() => jest.useRealTimers());

const wait = (days: number) => jest.setSystemTime(Date.now() + days * DAY);
const never: NotificationAsks = { count: null, date: null };

test('whoever says "later" is asked once more, after a month', () => {
  expect(shouldAsk(never)).toBe(true);
  const once = postpone(never);
  expect(once).toEqual({ count: '1', date: String(start) });
  wait(29);
  expect(shouldAsk(once)).toBe(false);
  expect(postpone(once)).toEqual(once);
  wait(2);
  expect(shouldAsk(once)).toBe(true);
  const twice = postpone(once);
  expect(twice).toEqual({ count: '2', date: String(start) });
  wait(365);
  expect(shouldAsk(twice)).toBe(false);
});

test('whoever has agreed is never asked again, though the closing sheet says "later"', () => {
  const settled = settle();
  expect(postpone(settled)).toEqual(settled);
  wait(365);
  expect(shouldAsk(settled)).toBe(false);
});
