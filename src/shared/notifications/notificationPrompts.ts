import { isPastThanAMonth } from '../format';

/** How often, and when, the user was asked to allow notifications; as stored on the phone. */
export type NotificationPrompts = { count: string | null; date: string | null };

const MAX_PROMPTS = 2;

const isLongAgo = (date: string, now: number) => isPastThanAMonth(Number(date), now);

export function shouldPrompt({ count, date }: NotificationPrompts, now: number): boolean {
  if (!count) return true;
  return Number(count) < MAX_PROMPTS && date !== null && isLongAgo(date, now);
}

/** "Later" counts at most once a month. After the second time, the user isn't asked again. */
export function recordPostponed(prompts: NotificationPrompts, now: number): NotificationPrompts {
  if (prompts.date === null) return { count: '1', date: String(now) };
  return prompts.count === '1' && isLongAgo(prompts.date, now)
    ? { ...prompts, count: '2' }
    : prompts;
}

export const recordAnswered = (now: number): NotificationPrompts => ({
  count: String(MAX_PROMPTS),
  date: String(now),
});
