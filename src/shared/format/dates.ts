import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { nl } from 'date-fns/locale/nl';
import { subDays } from 'date-fns/subDays';

import { parseEnd, parseStart, type DateInput } from '@/core/dates';
import { i18n } from '@/core/localization';
import { getDeviceTimeZone } from '@/platform/locale';

const DAY = 86_400_000;

function toDate(date: DateInput): Date | null {
  const time = parseStart(date);
  return Number.isNaN(time) ? null : new Date(time);
}

/** Getters, so that a locale loads only when a date first needs it. */
const monthNames = {
  get fr() {
    return fr;
  },
  get en() {
    return enUS;
  },
  get nl() {
    return nl;
  },
};

export function formatDate(date: DateInput): string | undefined {
  const instant = toDate(date);
  if (!instant) return undefined;
  return format(instant, i18n.language === 'fr' ? 'dd/MM/yyyy' : 'yyyy-MM-dd');
}

export const formatTime = (instant: Date | number): string =>
  format(instant, i18n.language === 'fr' ? "H'h'mm" : 'H:mm');

/** A date with its month's name; see the flags for which parts it shows. */
export function formatLiteralDate(
  date: DateInput,
  short = false,
  monthYear = false,
  noYear = false,
  withTime = false,
): string | null {
  const instant = toDate(date);
  if (!instant) return null;
  const month = short ? 'MMM' : 'MMMM';
  const day = monthYear && !noYear ? '' : 'd ';
  const year = noYear ? '' : ' yyyy';
  const locale = monthNames[i18n.resolvedLanguage];
  const text = format(instant, `${day}${month}${year}`, { locale });
  if (!withTime) return text;
  return `${text} ${i18n.t('common.at')} ${formatTime(instant)}`;
}

export function formatDateInMonthYear(date: DateInput): string | null {
  const instant = toDate(date);
  return instant && format(instant, 'MM/yy');
}

/** Takes the date's wall-clock time as a time in the zone. Returns "<ISO instant>[<zone>]". */
export function encodeDate(date: DateInput, timeZone = getDeviceTimeZone()): string {
  const wallClock = toDate(date);
  if (!wallClock) throw new RangeError(`encodeDate cannot parse the date ${date}`);
  const asUtc = Date.UTC(
    wallClock.getFullYear(),
    wallClock.getMonth(),
    wallClock.getDate(),
    wallClock.getHours(),
    wallClock.getMinutes(),
    wallClock.getSeconds(),
    wallClock.getMilliseconds(),
  );
  // The offset may change between the two instants (daylight saving time), so look it up twice.
  const guess = asUtc - getOffset(asUtc, timeZone);
  return `${new Date(asUtc - getOffset(guess, timeZone)).toISOString()}[${timeZone}]`;
}

function getOffset(instant: number, timeZone: string): number {
  const parts = new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  }).formatToParts(instant);
  const read = (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find((part) => part.type === type)?.value);
  const local = Date.UTC(
    read('year'),
    read('month') - 1,
    read('day'),
    read('hour'),
    read('minute'),
    read('second'),
  );
  return local - Math.floor(instant / 1000) * 1000;
}

// Pass the app's "now" (`useNow`) to these functions, so that the result changes with the day. A
// missing date is NaN, which compares false with everything.

export const isToday = (date: DateInput, now: number): boolean => isSameDay(parseStart(date), now);

export const isYesterday = (date: DateInput, now: number): boolean =>
  isSameDay(parseStart(date), subDays(now, 1));

export const isDateExpired = (date: DateInput, now: number): boolean => parseEnd(date) < now;

export const isDateTooEarly = (date: DateInput, now: number): boolean => parseStart(date) > now;

export const isDateExpiredSoon = (date: DateInput, now: number): boolean =>
  parseEnd(date) < addDays(now, 14).getTime();

export const isInLessThanAMonth = (date: DateInput, now: number): boolean =>
  parseEnd(date) < addDays(now, 30).getTime();

export const isDateIsNewPurchase = (date: DateInput, now: number): boolean =>
  now < addDays(parseStart(date), 1).getTime();

export const isPastThanAMonth = (date: DateInput, now: number): boolean =>
  now > addDays(parseStart(date), 30).getTime();

/** Rounds up to whole days. */
export const calculateHowManyDaysLeft = (date: DateInput, from: number): number =>
  Math.ceil(Math.abs(parseEnd(date) - from) / DAY);

export const expiryDateCounter = (date: DateInput, now: number): number =>
  Math.ceil((parseEnd(date) - now) / DAY) + 0;

/** Months of 30 days, years of 12 such months. */
export function msToDuration(ms: number) {
  const seconds = Math.floor(ms / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  const months = Math.floor(days / 30);
  return {
    year: Math.floor(months / 12),
    month: months % 12,
    day: days % 30,
    hour: hours % 24,
    minute: minutes % 60,
    second: seconds % 60,
  };
}

export function isDateBefore(a: DateInput, b: DateInput): boolean {
  if (!a && !b) throw new Error('need 2 dates for compare');
  return parseStart(a) < parseStart(b);
}

/** Compares end dates; items without one come last. */
export function sortDate(a: DateInput, b: DateInput): -1 | 0 | 1 {
  const first = parseEnd(a) || Infinity;
  const second = parseEnd(b) || Infinity;
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

export const customTimeSort = sortDate;
