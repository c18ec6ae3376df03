import { parseEnd } from '@/core/dates';

import type { ReceivedDistribution, SharedDistribution } from './documents';

const getEnd = ({ endDate }: { endDate: string | null }) => parseEnd(endDate) || Infinity;

/** Sorts by group, then by end date. Within a group, items without an end date come last. */
function sortInGroups<Item extends { endDate: string | null }>(
  items: readonly Item[],
  getGroup: (item: Item) => number,
): Item[] {
  const keys = new Map(items.map((item) => [item, { group: getGroup(item), end: getEnd(item) }]));
  const getSortKey = (item: Item) => keys.get(item) ?? { group: 0, end: 0 };
  return [...items].sort((first, second) => {
    const [a, b] = [getSortKey(first), getSortKey(second)];
    if (a.group !== b.group) return a.group - b.group;
    // Infinity - Infinity is NaN.
    return a.end === b.end ? 0 : a.end - b.end;
  });
}

const getRemainingAmount = (item: ReceivedDistribution) =>
  Number(
    (item.__typename === 'DpsAssignedCredit' ? item.remainingAmount : item.detail?.leftAmount)
      ?.value ?? 0,
  );

/** Spendable amounts first, then used up or cancelled ones, then expired ones. */
export const sortReceived = <Item extends ReceivedDistribution>(
  items: readonly Item[],
  now: number,
) =>
  sortInGroups(items, (item) => {
    if (getEnd(item) < now) return 2;
    const isCancelled = 'cancellationDate' in item && item.cancellationDate;
    return !isCancelled && getRemainingAmount(item) > 0 ? 0 : 1;
  });

export const sortShared = (items: readonly SharedDistribution[], now: number) =>
  sortInGroups(items, (item) => (getEnd(item) < now ? 1 : 0));
