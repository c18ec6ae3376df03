import { pageOffset, wrapProgress } from './pages';
import { fillOffset } from './PaginationItem';

test('wraps around in both directions when looping', () => {
  expect([0, 1, 2].map((index) => pageOffset(index, 2, 3, true))).toEqual([1, -1, 0]);
  expect([0, 1].map((index) => pageOffset(index, -0.25, 2, true))).toEqual([0.25, -0.75]);
  expect([0, 1, 2].map((index) => pageOffset(index, 2, 3, false))).toEqual([-2, -1, 0]);
  expect([-1, 0, 3, 7].map((progress) => wrapProgress(progress, 3))).toEqual([2, 0, 0, 1]);
});

test('the fill slides from dot to dot, wrapping from the last to the first', () => {
  const fills = (progress: number, length: number) =>
    Array.from({ length }, (_, index) => fillOffset(progress, index, length));
  expect(fills(1.5, 3)).toEqual([8, 4, -4]);
  expect(fills(3.5, 4)).toEqual([-4, 8, 8, 4]);
});
