import { isPastThanAMonth } from '../format';

/** How often, and when, the user was asked to allow notifications; as stored on the phone. */
export type NotificationAsks = { count: string | null; date: string | null };

const MOST = 2;

const isLongAgo = (date: string, now: number) => isPastThanAMonth(Number(date), now);

export function shouldAsk({ count, date }: NotificationAsks, now: number): boolean {
  if (!count) return true;
  return Number(count) < MOST && date !== null && isLongAgo(date, now);
}

/** "Later" counts at most once a month. After the second time, the user isn't asked again. */
export function postpone(asks: NotificationAsks, now: number): NotificationAsks {
  if (asks.date === null) return { count: '1', date: String(now) };
  return asks.count === '1' && isLongAgo(asks.date, now) ? { ...asks, count: '2' } : asks;
}

export const settle = (now: number): NotificationAsks => ({
  count: String(MOST),
  date: String(now),
});
