import type { FieldPolicy, Reference, StoreObject } from '@apollo/client';

type Card = Reference | StoreObject;
export type CardPage = { items?: readonly (Card | null)[] | null; totalItems?: number };
type PageRequest = { pageIndex: number; pageSize: number };

const isSameCard = (one: Card | null | undefined, other: Card | null | undefined): boolean =>
  Boolean(one && other && one.__ref !== undefined && one.__ref === other.__ref);

/**
 * Merges a page into the list. A page that isn't full is the last one. A card that has moved
 * leaves a hole at its old index, so that the other pages keep their places. Entries past
 * `totalItems` are dropped.
 */
export function mergePage<Page extends CardPage>(
  known: Page | undefined,
  incoming: Page,
  request?: PageRequest,
): Page {
  const received = incoming.items ?? [];
  const { pageIndex, pageSize } = request ?? { pageIndex: 0, pageSize: received.length };
  const page = received.slice(0, pageSize);
  const start = pageIndex * pageSize;
  const end = start + page.length;

  const items = (known?.items ?? []).map((card) =>
    page.some((one) => isSameCard(one, card)) ? null : card,
  );
  if (page.length < pageSize) items.length = Math.min(items.length, end);
  while (items.length < start) items.push(null);
  items.splice(start, page.length, ...page);
  items.length = Math.min(items.length, incoming.totalItems ?? items.length);
  return { ...known, ...incoming, items };
}

/** One list per filter, merged from all of its pages. */
export const pagedCards: FieldPolicy<CardPage | null> = {
  keyArgs: ['specs'],
  merge: (known, incoming, { args }) =>
    incoming && mergePage(known ?? undefined, incoming, args?.request),
  read: (list) => list && { ...list, items: list.items?.filter((card) => card !== null) },
};
