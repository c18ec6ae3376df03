import { seedsById } from '../../catalogue/shopSeeds.ts';
import { marks } from './index.ts';

it('has a mark for every current shop, and no others', () => {
  const names = [...seedsById.values()].map(([name]) => name);
  expect(Object.keys(marks).sort()).toEqual(names.sort());
});
