import { collapseThreshold, isCollapsedAfter } from './collapseRule';

const threshold = collapseThreshold(60);

test.each([
  { case: 'a fast scroll past the threshold', before: false, from: 370, to: 384, after: true },
  { case: 'threshold not met', before: false, from: 360, to: 383, after: false },
  { case: 'a slow scroll down', before: false, from: 990, to: 1000, after: false },
  { case: 'a fast scroll up', before: true, from: 2011, to: 2000, after: false },
  { case: 'a slow scroll up', before: true, from: 2010, to: 2000, after: true },
])('$case: collapsed $after', ({ before, from, to, after }) => {
  expect(isCollapsedAfter(before, { from, to, threshold })).toBe(after);
});
