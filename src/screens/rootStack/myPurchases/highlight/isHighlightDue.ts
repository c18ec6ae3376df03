const DAY = 86_400_000;
const DAYS_OF_MONTH = 30;

export type HighlightHistory = {
  /** How often the reminder has been dismissed: null, "1" or "2". */
  count: string | null;
  /** When the user first opened their orders, in epoch milliseconds. */
  firstPurchaseDate: string | null;
  /** When a card was first archived, despite the name. */
  lastArchiveDate: string | null;
};

const countDays = (since: string | null, now: number): number =>
  since === null ? 0 : Math.floor((now - Number.parseInt(since, 10)) / DAY);

/** Whether to remind a user with this many cards that used ones can be archived. */
export function isHighlightDue(
  { count, firstPurchaseDate, lastArchiveDate }: HighlightHistory,
  cards: number,
  now: number,
): boolean {
  if (count === null) return cards >= 1 && countDays(firstPurchaseDate, now) > 7;
  const months = Math.floor(countDays(lastArchiveDate, now) / DAYS_OF_MONTH);
  return count === '1' && cards >= 2 && months > 1;
}
