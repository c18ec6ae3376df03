/*
 * Checks that keys are unique, follow the order of the rows and do not shift when another row is
 * repeated.
 */
import { getRowKeys } from './getRowKeys';

// In the "+" case, the second "a" finds both "a" and "a+" taken and becomes "a++".
test.each([
  ['unique ids', [7, 'b', 9], ['7', 'b', '9']],
  ['a repeated id', ['a', 'b', 'a', 'a'], ['a', 'b', 'a+', 'a++']],
  ['an id that ends in "+"', ['a', 'a+', 'a'], ['a', 'a+', 'a++']],
  ['rows without an id', [undefined, null, undefined], ['undefined', 'null', 'undefined+']],
  ['no list', undefined, []],
])('%s', (_what, ids, keys) => {
  expect(getRowKeys(ids, (id) => id)).toEqual(keys);
});

test('a duplicate row does not change the keys of the others', () => {
  const keys = (...ids: string[]) => getRowKeys(ids, (id) => id);
  expect(keys('a', 'c', 'b').slice(1)).toEqual(keys('a', 'a', 'c', 'b').slice(2));
});
