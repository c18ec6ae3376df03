import { useRef } from 'react';

import { calendar } from '@/platform/calendar';
import { links } from '@/platform/links';
import { system } from '@/platform/system';
import { useOpenLink } from '@/shared/hooks';

import { createAllDayReminder, createTimedReminder, getCalendarLink } from './expiryReminder';

/** Adds an amount's expiry date to the phone's calendar. Ignores calls while one is in progress. */
export function useAddEventToCalendar() {
  const [openLink] = useOpenLink();
  const isRunning = useRef(false);

  async function addReminder(title: string, endDate: string, url?: string) {
    if (system.os === 'android') {
      if (!(await calendar.propose(createAllDayReminder({ title, endDate, url })))) {
        await links.openAppSettings();
      }
      return;
    }
    const entry = createTimedReminder({ title, endDate, url });
    if (await calendar.add(entry)) await openLink(getCalendarLink(entry.start), true);
    else await links.openAppSettings();
  }

  async function onAddEventToCalendar(title: string, endDate: string, url?: string) {
    if (isRunning.current) return;
    isRunning.current = true;
    await addReminder(title, endDate, url).catch((error: unknown) =>
      console.warn('The reminder could not be added: ', error),
    );
    isRunning.current = false;
  }

  return { onAddEventToCalendar };
}
