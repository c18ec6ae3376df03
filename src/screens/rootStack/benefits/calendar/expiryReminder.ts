import { parseEnd } from '@/core/dates';
import type { CalendarEntry } from '@/platform/calendar.types';

type Reminder = { title: string; endDate: string; url?: string };

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;
const alarmDays = [2, 7, 30];

const at = (hour: number, date: Date) => {
  const moment = new Date(date);
  moment.setHours(hour);
  return moment;
};

/** iOS: a one-hour event on the morning of the last day, with three alarms before it. */
export function writtenReminder({ title, endDate, url }: Reminder): CalendarEntry {
  const end = new Date(parseEnd(endDate));
  const start = at(11, end);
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
export function proposedReminder({ title, endDate, url }: Reminder): CalendarEntry {
  // Google Calendar uses the UTC date: late in the evening in Martinique, that is the next day.
  const noon = at(12, new Date(parseEnd(endDate)));
  return { title, start: noon, end: noon, isAllDay: true, notes: title, url, alarms: [] };
}

/** Link that opens the iOS calendar at the given time. */
export const calendarLink = (date: Date) =>
  `calshow:${Math.floor((date.getTime() - new Date(2001, 0, 1).getTime()) / SECOND)}`;
