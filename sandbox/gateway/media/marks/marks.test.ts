import { seedsById } from '../../catalogue/shopSeeds.ts';
import { marks } from './index.ts';

it('draws a mark for every shop, and none for a shop that has gone', () => {
  const names = [...seedsById.values()].map(([name]) => name);
  expect(Object.keys(marks).sort()).toEqual(names.sort());
});
