import type { Calendar, CalendarEntry } from '@/platform/calendar.types';
import { writeCalendarFile } from '@/platform/browser/calendarFile';

/** Downloads a calendar file instead of using the phone's calendar. */
async function download(entry: CalendarEntry) {
  const file = new Blob([writeCalendarFile(entry)], { type: 'text/calendar' });
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = 'tivra.ics';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href));
  return true;
}

export const calendar: Calendar = { add: download, propose: download };
