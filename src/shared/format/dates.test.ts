/*
 * Checks the date helpers' output in several languages and their limits around a given moment. The
 * formatting tests set the shared `i18n` language first, because the helpers read it at each call.
 * The rules about expiry and age take their "now" as an argument, so the tests pass a fixed one
 * and do not depend on the day they run.
 */
import { i18n } from '@/core/localization';

import {
  calculateHowManyDaysLeft,
  encodeDate,
  expiryDateCounter,
  formatDate,
  formatLiteralDate,
  isDateExpired,
  isDateExpiredSoon,
  isDateIsNewPurchase,
  msToDuration,
  sortDate,
} from './dates';

const HOUR = 3_600_000;
const now = Date.parse('2026-05-20T12:00:00Z');
const fromNow = (hours: number) => now + hours * HOUR;

// German has no month names of its own in the helpers, so its row expects English ones.
test.each([
  ['fr', '05/03/2024', '5 mars 2024', '14h05'],
  ['en', '2024-03-05', '5 March 2024', '14:05'],
  ['nl', '2024-03-05', '5 maart 2024', '14:05'],
  ['de', '2024-03-05', '5 March 2024', '14:05'],
])('in %s, formats dates as %s, %s and %s', async (language, short, literal, time) => {
  await i18n.changeLanguage(language);
  expect(formatDate('2024-03-05')).toBe(short);
  expect(formatLiteralDate('2024-03-05')).toBe(literal);
  expect(formatLiteralDate('2024-03-05T14:05:00', false, false, false, true)).toBe(
    `${literal} ${i18n.t('common.at')} ${time}`,
  );
});

test('month headings and short dates', async () => {
  await i18n.changeLanguage('en');
  expect(formatLiteralDate('2024-03-05', false, true)).toBe('March 2024');
  expect(formatLiteralDate('2024-03-05', true)).toBe('5 Mar 2024');
  // For a date it cannot read, `formatLiteralDate` gives null but `formatDate` gives undefined.
  expect([formatLiteralDate(null), formatDate('no date')]).toEqual([null, undefined]);
});

test('thresholds; a missing date never expires', () => {
  const apply = (rule: typeof isDateExpired, ...hours: number[]) =>
    hours.map((offset) => rule(fromNow(offset), now));
  expect(apply(isDateExpired, -1, 1)).toEqual([true, false]);
  expect(isDateExpired(null, now)).toBe(false);
  // The limit is 14 days ahead, so 13 days is soon and 15 is not.
  expect(apply(isDateExpiredSoon, 13 * 24, 15 * 24)).toEqual([true, false]);
  // A purchase is new for one day: after 22 hours 2 are left, after 26 it ended 2 hours ago.
  expect(apply(isDateIsNewPurchase, -22, -26)).toEqual([true, false]);
});

test('a date without a time ends at midnight', () => {
  const lateOn = (day: string) => new Date(`${day}T23:00`).getTime();
  expect(isDateExpired('2026-05-20', lateOn('2026-05-20'))).toBe(false);
  expect(isDateExpired('2026-05-20', lateOn('2026-05-21'))).toBe(true);
  // The end of 21 May is about 25 hours after 23:00 on 20 May, and 25 / 24 rounds up to 2.
  expect(calculateHowManyDaysLeft('2026-05-21', lateOn('2026-05-20'))).toBe(2);
});

test('rounds days up to whole numbers', () => {
  // The distance has no sign: 60 hours ago is 2.5 days, which rounds up to 3.
  expect([1, 25, -60].map((hours) => calculateHowManyDaysLeft(fromNow(hours), now))).toEqual([
    1, 2, 3,
  ]);
  // `Math.ceil(-0.5)` is -0, which `toBe` tells apart from 0; the `+ 0` in the function removes
  // the sign.
  expect(expiryDateCounter(fromNow(-12), now)).toBe(0);
  // One day, hour, minute and second: 86,400,000 + 3,600,000 + 60,000 + 1,000 ms.
  expect(msToDuration(90_061_000)).toMatchObject({ day: 1, hour: 1, minute: 1, second: 1 });
});

test('sorts missing end dates last', () => {
  const dates = [undefined, '2026-05-01', null, '2026-01-01'];
  // The dates are wrapped in objects because `sort` moves bare undefined items to the end without
  // calling the comparator.
  expect(dates.map((end) => ({ end })).sort((a, b) => sortDate(a.end, b.end))[0]?.end).toBe(
    '2026-01-01',
  );
  expect(sortDate(null, undefined)).toBe(0);
});

test('converts local time to UTC, including daylight saving time', () => {
  // Paris is two hours ahead of UTC in July, so noon there is 10:00 UTC.
  expect(encodeDate('2024-07-01T12:00:00', 'Europe/Paris')).toBe(
    '2024-07-01T10:00:00.000Z[Europe/Paris]',
  );
});
