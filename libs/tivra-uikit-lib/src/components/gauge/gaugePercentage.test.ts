import { gaugePercentage } from './gaugePercentage';

it.each([
  [0, 25, 0],
  [0, 0, 0],
  ['0', 0, 0],
  [5, 25, 20],
  ['12.5', 25, 50],
  [30, 20, 100],
  [5, 0, 100],
  [5, undefined, 100],
  [-5, 25, 0],
  ['none', 25, 0],
  [undefined, 25, 0],
])('%p of %p fills %d %%', (progress, total, percentage) =>
  expect(gaugePercentage(progress, total)).toBe(percentage),
);
