import { findLabel } from './findLabel';

const countries = ['Albanie', 'Belgique (+32)', 'Égypte (+20)', 'Espagne (+34)', 'États-Unis (+1)'];

test.each([
  ['b', 1],
  ['es', 3],
  ['eta', 4],
  ['+20', 2],
  ['unis', 4],
  ['x', -1],
  [' ', -1],
])('%p finds row %i', (typed, row) => {
  expect(findLabel(countries, typed)).toBe(row);
});
