import { getDefaultCalendarSync, requestCalendarPermissions } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy';

import type { Calendar, CalendarEntry } from '@/platform/calendar.types';

const toEvent = ({ title, start, end, isAllDay, notes, url, alarms }: CalendarEntry) => ({
  title,
  startDate: start,
  endDate: end,
  allDay: isAllDay,
  notes,
  url,
  alarms: alarms.map((date) => ({ absoluteDate: date.toISOString() })),
});

export const calendar: Calendar = {
  add: async (entry) => {
    const { granted } = await requestCalendarPermissions(true);
    if (granted) await getDefaultCalendarSync().createEvent(toEvent(entry));
    return granted;
  },
  propose: async (entry) => {
    // The calendar app needs no permission from us.
    await createEventInCalendarAsync({ ...toEvent(entry), alarms: [] });
    return true;
  },
};
