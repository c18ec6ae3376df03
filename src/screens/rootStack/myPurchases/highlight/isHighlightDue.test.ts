import { isHighlightDue } from './isHighlightDue';

const hour = 3_600_000;
const now = Date.parse('2026-05-20T12:00:00Z');
const hoursAgo = (hours: number) => String(now - hours * hour);

type Case = [
  what: string,
  count: string | null,
  firstVisit: string | null,
  firstArchive: string | null,
  cards: number,
  isDue: boolean,
];

test.each<Case>([
  ['on the first day', null, hoursAgo(0), null, 3, false],
  ['an hour before eight days have passed', null, hoursAgo(8 * 24 - 1), null, 1, false],
  ['after eight days', null, hoursAgo(8 * 24), null, 1, true],
  ['without a card', null, hoursAgo(900), null, 0, false],
  ['again, within two months', '1', hoursAgo(9000), hoursAgo(60 * 24 - 1), 2, false],
  ['again, after two months', '1', hoursAgo(9000), hoursAgo(60 * 24), 2, true],
  ['again, with one card', '1', hoursAgo(9000), hoursAgo(60 * 24), 1, false],
  ['again, never archived', '1', hoursAgo(9000), null, 2, false],
  ['a third time', '2', hoursAgo(9000), hoursAgo(9000), 5, false],
])('%s', (_what, count, firstPurchaseDate, lastArchiveDate, cards, isDue) => {
  expect(isHighlightDue({ count, firstPurchaseDate, lastArchiveDate }, cards, now)).toBe(isDue);
});
