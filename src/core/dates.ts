/** An instant, its milliseconds, or a text as the gateway writes it. */
export type DateInput = Date | number | string | null | undefined;

const calendarDay = /^\d{4}-\d{2}-\d{2}$/;

function read(date: DateInput, timeOfDay: string): number {
  if (!date) return Number.NaN;
  // A date without a time is that calendar day wherever the phone is.
  const isDay = typeof date === 'string' && calendarDay.test(date);
  return new Date(isDay ? `${date}T${timeOfDay}` : date).getTime();
}

/** When something begins or happens. Not a number where nothing is told: that compares false with all. */
export const getStart = (date: DateInput): number => read(date, '00:00');

/** When something is over: a day without a time at its end. */
export const getEnd = (date: DateInput): number => read(date, '23:59:59.999');
