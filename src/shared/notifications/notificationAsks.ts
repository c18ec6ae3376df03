import { isPastThanAMonth } from '../format';

/** How often people were asked whether they want notifications, and when; as the phone keeps it. */
export type NotificationAsks = { count: string | null; date: string | null };

const MOST = 2;

const isLongAgo = (date: string) => isPastThanAMonth(Number(date));

export function shouldAsk({ count, date }: NotificationAsks): boolean {
  if (!count) return true;
  return Number(count) < MOST && date !== null && isLongAgo(date);
}

/** "Later" counts at most once a month, and the second one is the last. */
export function postpone(asks: NotificationAsks): NotificationAsks {
  if (asks.date === null) return { count: '1', date: String(Date.now()) };
  return asks.count === '1' && isLongAgo(asks.date) ? { ...asks, count: '2' } : asks;
}

export const settle = (): NotificationAsks => ({ count: String(MOST), date: String(Date.now()) });
