import {
  recordAnswered,
  recordPostponed,
  shouldPrompt,
  type NotificationPrompts,
} from './notificationPrompts';

const DAY = 24 * 60 * 60 * 1000;
const start = new Date('2027-03-01T12:00:00Z').getTime();

const after = (days: number) => start + days * DAY;
const never: NotificationPrompts = { count: null, date: null };

test('asks once more, a month after "later"', () => {
  expect(shouldPrompt(never, start)).toBe(true);
  const once = recordPostponed(never, start);
  expect(once).toEqual({ count: '1', date: String(start) });
  expect(shouldPrompt(once, after(29))).toBe(false);
  expect(recordPostponed(once, after(29))).toEqual(once);
  expect(shouldPrompt(once, after(31))).toBe(true);
  const twice = recordPostponed(once, after(31));
  expect(twice).toEqual({ count: '2', date: String(start) });
  expect(shouldPrompt(twice, after(396))).toBe(false);
});

test('never asks again after an answer, even if the sheet reports "later"', () => {
  const answered = recordAnswered(start);
  expect(recordPostponed(answered, start)).toEqual(answered);
  expect(shouldPrompt(answered, after(365))).toBe(false);
});
