const day = 86_400_000;

/** Times are epoch milliseconds inside the sandbox and ISO strings in responses. */
export const inDays = (now: number, days: number): number => now + days * day;

/** The end of a day that many days ahead, which is when money and cards expire. */
export const endOfDay = (now: number, days: number): number => {
  const date = new Date(inDays(now, days));
  return date.setHours(23, 59, 59, 0);
};

export const toIsoTime = (time: number | undefined): string | null =>
  time === undefined ? null : new Date(time).toISOString();

export const toIsoDate = (time: number): string => {
  const date = new Date(time);
  const part = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${part(date.getMonth() + 1)}-${part(date.getDate())}`;
};
