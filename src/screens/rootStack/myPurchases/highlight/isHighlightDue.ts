const DAY = 86_400_000;
const DAYS_PER_MONTH = 30;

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
  cardCount: number,
  now: number,
): boolean {
  if (count === null) return cardCount >= 1 && countDays(firstPurchaseDate, now) > 7;
  const months = Math.floor(countDays(lastArchiveDate, now) / DAYS_PER_MONTH);
  return count === '1' && cardCount >= 2 && months > 1;
}
