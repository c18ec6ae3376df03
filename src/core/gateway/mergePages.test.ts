import { mergePage, type CardPage } from './mergePages';

const cards = (ids: string) => [...ids].map((id) => (id === '-' ? null : { __ref: id }));

test.each([
  { what: 'the first page', known: '', page: 'abc', index: 0, list: 'abc' },
  { what: 'the next page', known: 'abc', page: 'def', index: 1, list: 'abcdef' },
  { what: 'a page received out of order', known: '', page: 'def', index: 1, list: '---def' },
  { what: 'the missing first page', known: '---def', page: 'abc', index: 0, list: 'abcdef' },
  { what: 'a short page ends the list', known: 'abcdef', page: 'x', index: 0, list: 'x' },
  { what: 'an empty page after a full one', known: 'abcdef', page: '', index: 1, list: 'abc' },
  { what: 'a new card, no duplicates', known: 'abcdef', page: 'xab', index: 0, list: 'xabdef' },
  { what: 'a moved card leaves a gap', known: 'abcdef', page: 'dab', index: 0, list: 'dab-ef' },
  {
    what: 'a list that has shrunk',
    known: 'abcdefg',
    page: 'abc',
    total: 5,
    list: 'abcde',
  },
  { what: 'more than a page', known: 'abcdef', page: 'wxyz', index: 0, list: 'wxydef' },
])('$what', ({ known, page, index = 0, total, list }) => {
  const request = { pageIndex: index, pageSize: 3 };
  const incoming = { items: cards(page), totalItems: total };
  const merged = mergePage<CardPage>({ items: cards(known) }, incoming, request);
  expect(merged.items).toEqual(cards(list));
});
