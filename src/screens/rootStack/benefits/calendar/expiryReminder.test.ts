import { writeCalendarFile } from '@/platform/browser/calendarFile';

import { createAllDayReminder, createTimedReminder, getCalendarLink } from './expiryReminder';

const title = 'Fin de votre avantage, 20 €';
// Tests run in New York's time zone: the last second of a day there, in summer and winter time.
const summer = { title, endDate: '2025-07-01T03:59:59Z', url: 'vizozedu://wallet/3' };
const winter = { title, endDate: '2025-12-01T04:59:59Z' };

test.each([
  ['summer', summer, '2025-06-30T15:59:59.000Z', ['2025-06-29', '2025-06-24', '2025-06-01']],
  ['winter', winter, '2025-11-30T16:59:59.000Z', ['2025-11-29', '2025-11-24', '2025-11-01']],
])('starts before noon on the last day, in %s time', (_time, reminder, start, alarms) => {
  const entry = createTimedReminder(reminder);
  expect(entry.start.toISOString()).toBe(start);
  expect(entry.end.getTime() - entry.start.getTime()).toBe(3_600_000);
  expect(entry.alarms.map((alarm) => alarm.toISOString().slice(0, 10))).toEqual(alarms);
});

test('opens the calendar at the entry', () => {
  expect(getCalendarLink(new Date(2001, 0, 1, 0, 1))).toBe('calshow:60');
});

test.each([
  ['2025-06-30', summer],
  ['2025-11-30', winter],
])('is on %s in UTC too', (day, reminder) => {
  const { start, end } = createAllDayReminder(reminder);
  expect([start, end].map((date) => date.toISOString().slice(0, 10))).toEqual([day, day]);
});

test('writes the local day to the calendar file', () => {
  const file = writeCalendarFile(createAllDayReminder(summer));
  expect(file).toContain('DTSTART;VALUE=DATE:20250630\r\nDTEND;VALUE=DATE:20250701');
  expect(file).toContain('SUMMARY:Fin de votre avantage\\, 20 €');
  expect(writeCalendarFile(createTimedReminder(summer)).match(/BEGIN:VALARM/g)).toHaveLength(3);
});
