import { getRowKeys } from './getRowKeys';

test.each([
  ['ids as they are', [7, 'b', 9], ['7', 'b', '9']],
  ['an id that comes again', ['a', 'b', 'a', 'a'], ['a', 'b', 'a+', 'a++']],
  ['an id that looks like such a key', ['a', 'a+', 'a'], ['a', 'a+', 'a++']],
  ['rows without an id', [undefined, null, undefined], ['undefined', 'null', 'undefined+']],
  ['no list', undefined, []],
])('%s', (_what, ids, keys) => {
  expect(getRowKeys(ids, (id) => id)).toEqual(keys);
});

test('the other rows keep their keys when a doubled one comes or goes', () => {
  const keys = (...ids: string[]) => getRowKeys(ids, (id) => id);
  expect(keys('a', 'c', 'b').slice(1)).toEqual(keys('a', 'a', 'c', 'b').slice(2));
});
