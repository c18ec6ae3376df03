import type { FieldPolicy, Reference, StoreObject } from '@apollo/client';

type Card = Reference | StoreObject;
export type CardPage = { items?: readonly (Card | null)[] | null; totalItems?: number };
type PageRequest = { pageIndex: number; pageSize: number };

const isSameCard = (a: Card | null | undefined, b: Card | null | undefined): boolean =>
  Boolean(a && b && a.__ref !== undefined && a.__ref === b.__ref);

/**
 * Merges a page into the list. A page that isn't full is the last one. A card that has moved
 * leaves a hole at its old index, so that the other cards keep theirs. Entries past
 * `totalItems` are dropped.
 */
export function mergePage<Page extends CardPage>(
  existing: Page | undefined,
  incoming: Page,
  request?: PageRequest,
): Page {
  const incomingItems = incoming.items ?? [];
  const { pageIndex, pageSize } = request ?? { pageIndex: 0, pageSize: incomingItems.length };
  const page = incomingItems.slice(0, pageSize);
  const start = pageIndex * pageSize;
  const end = start + page.length;

  const items = (existing?.items ?? []).map((card) =>
    page.some((received) => isSameCard(received, card)) ? null : card,
  );
  if (page.length < pageSize) items.length = Math.min(items.length, end);
  while (items.length < start) items.push(null);
  items.splice(start, page.length, ...page);
  items.length = Math.min(items.length, incoming.totalItems ?? items.length);
  return { ...existing, ...incoming, items };
}

/** One list per filter, merged from all of its pages. */
export const pagedCards: FieldPolicy<CardPage | null> = {
  keyArgs: ['specs'],
  merge: (existing, incoming, { args }) =>
    incoming && mergePage(existing ?? undefined, incoming, args?.request),
  read: (list) => list && { ...list, items: list.items?.filter((card) => card !== null) },
};
