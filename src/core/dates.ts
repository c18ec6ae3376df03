/** A date, a timestamp, or a text as the gateway writes it. */
export type DateInput = Date | number | string | null | undefined;

const calendarDay = /^\d{4}-\d{2}-\d{2}$/;

function parseDate(date: DateInput, timeOfDay: string): number {
  if (!date) return Number.NaN;
  // A date without a time is the same calendar day in every time zone, so parse it as local time.
  const isDay = typeof date === 'string' && calendarDay.test(date);
  return new Date(isDay ? `${date}T${timeOfDay}` : date).getTime();
}

/** The start of a date as a timestamp. NaN without a date, which compares false with everything. */
export const parseStart = (date: DateInput): number => parseDate(date, '00:00');

/** The end of a date as a timestamp: a day without a time lasts until midnight. */
export const parseEnd = (date: DateInput): number => parseDate(date, '23:59:59.999');
