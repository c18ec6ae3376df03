import type { CalendarEntry } from '@/platform/calendar.types';

const toTwoDigits = (value: number) => String(value).padStart(2, '0');
/** In the phone's time zone, like the dates that the user sees. `formatTime` is in UTC. */
const formatDay = (date: Date) =>
  `${date.getFullYear()}${toTwoDigits(date.getMonth() + 1)}${toTwoDigits(date.getDate())}`;
const formatTime = (date: Date) => date.toISOString().replace(/[-:]/g, '').replace(/\.\d+/, '');
const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

const LONGEST_LINE = 70;
/** iCalendar continues long lines on the next one, after a space. */
const fold = (line: string) =>
  line.match(new RegExp(`.{1,${LONGEST_LINE}}`, 'gu'))?.join('\r\n ') ?? line;

/** The entry as an iCalendar file. */
export function writeCalendarFile(entry: CalendarEntry, now = new Date()): string {
  const { title, start, end, isAllDay, notes, url, alarms } = entry;
  const dayAfter = new Date(end.getFullYear(), end.getMonth(), end.getDate() + 1);
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tivra//Tivra//EN',
    'BEGIN:VEVENT',
    `UID:${formatTime(start)}-${formatTime(now)}@tivra`,
    `DTSTAMP:${formatTime(now)}`,
    ...(isAllDay
      ? [`DTSTART;VALUE=DATE:${formatDay(start)}`, `DTEND;VALUE=DATE:${formatDay(dayAfter)}`]
      : [`DTSTART:${formatTime(start)}`, `DTEND:${formatTime(end)}`]),
    `SUMMARY:${escapeText(title)}`,
    `DESCRIPTION:${escapeText(notes)}`,
    ...(url ? [`URL:${url}`] : []),
    ...alarms.flatMap((alarm) => [
      'BEGIN:VALARM',
      'ACTION:DISPLAY',
      `DESCRIPTION:${escapeText(title)}`,
      `TRIGGER;VALUE=DATE-TIME:${formatTime(alarm)}`,
      'END:VALARM',
    ]),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .map(fold)
    .join('\r\n');
}
