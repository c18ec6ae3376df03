import { mergePage, type CardPage } from './mergePages';

const cards = (ids: string) => [...ids].map((id) => (id === '-' ? null : { __ref: id }));

test.each([
  { what: 'the first page', existing: '', page: 'abc', index: 0, list: 'abc' },
  { what: 'the next page', existing: 'abc', page: 'def', index: 1, list: 'abcdef' },
  { what: 'a page received out of order', existing: '', page: 'def', index: 1, list: '---def' },
  { what: 'the missing first page', existing: '---def', page: 'abc', index: 0, list: 'abcdef' },
  { what: 'a short page ends the list', existing: 'abcdef', page: 'x', index: 0, list: 'x' },
  { what: 'an empty page after a full one', existing: 'abcdef', page: '', index: 1, list: 'abc' },
  { what: 'a new card, no duplicates', existing: 'abcdef', page: 'xab', index: 0, list: 'xabdef' },
  { what: 'a moved card leaves a gap', existing: 'abcdef', page: 'dab', index: 0, list: 'dab-ef' },
  {
    what: 'a list that has shrunk',
    existing: 'abcdefg',
    page: 'abc',
    total: 5,
    list: 'abcde',
  },
  { what: 'more than a page', existing: 'abcdef', page: 'wxyz', index: 0, list: 'wxydef' },
])('$what', ({ existing, page, index = 0, total, list }) => {
  const request = { pageIndex: index, pageSize: 3 };
  const incoming = { items: cards(page), totalItems: total };
  const merged = mergePage<CardPage>({ items: cards(existing) }, incoming, request);
  expect(merged.items).toEqual(cards(list));
});
