import type { CalendarEntry } from '@/platform/calendar.types';

const two = (value: number) => String(value).padStart(2, '0');
/** In the phone's time zone, like the dates that the user sees. */
const day = (date: Date) =>
  `${date.getFullYear()}${two(date.getMonth() + 1)}${two(date.getDate())}`;
const moment = (date: Date) => date.toISOString().replace(/[-:]/g, '').replace(/\.\d+/, '');
const escape = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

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
    `UID:${moment(start)}-${moment(now)}@tivra`,
    `DTSTAMP:${moment(now)}`,
    ...(isAllDay
      ? [`DTSTART;VALUE=DATE:${day(start)}`, `DTEND;VALUE=DATE:${day(dayAfter)}`]
      : [`DTSTART:${moment(start)}`, `DTEND:${moment(end)}`]),
    `SUMMARY:${escape(title)}`,
    `DESCRIPTION:${escape(notes)}`,
    ...(url ? [`URL:${url}`] : []),
    ...alarms.flatMap((alarm) => [
      'BEGIN:VALARM',
      'ACTION:DISPLAY',
      `DESCRIPTION:${escape(title)}`,
      `TRIGGER;VALUE=DATE-TIME:${moment(alarm)}`,
      'END:VALARM',
    ]),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .map(fold)
    .join('\r\n');
}
