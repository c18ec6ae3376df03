import { parseEnd } from '@/core/dates';
import type { CalendarEntry } from '@/platform/calendar.types';

type Reminder = { title: string; endDate: string; url?: string };

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;
/** Counted back from noon on the day after the last: 2 is the day before the last. */
const alarmDays = [2, 7, 30];

const atHour = (hour: number, date: Date) => {
  const result = new Date(date);
  result.setHours(hour);
  return result;
};

/** iOS: a one-hour event on the morning of the last day, with three alarms before it. */
export function createTimedReminder({ title, endDate, url }: Reminder): CalendarEntry {
  const end = new Date(parseEnd(endDate));
  const start = atHour(11, end);
  return {
    title,
    start,
    end: new Date(start.getTime() + HOUR),
    isAllDay: false,
    notes: title,
    url,
    alarms: alarmDays.map((days) => new Date(end.getTime() + 12 * HOUR - days * DAY)),
  };
}

/** Android: an all-day event on the last day, which the user has to save. */
export function createAllDayReminder({ title, endDate, url }: Reminder): CalendarEntry {
  // Google Calendar uses the UTC date: late in the evening in Martinique, that is the next day.
  const noon = atHour(12, new Date(parseEnd(endDate)));
  return { title, start: noon, end: noon, isAllDay: true, notes: title, url, alarms: [] };
}

/** Link that opens the iOS calendar at the given time. */
export const getCalendarLink = (date: Date) =>
  `calshow:${Math.floor((date.getTime() - new Date(2001, 0, 1).getTime()) / SECOND)}`;
