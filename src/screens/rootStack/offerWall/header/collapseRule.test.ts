import { collapseThreshold, isCollapsedAfter } from './collapseRule';

const threshold = collapseThreshold(60);

test.each([
  { case: 'a fast scroll past the threshold', was: false, from: 370, to: 384, is: true },
  { case: 'threshold not met', was: false, from: 360, to: 383, is: false },
  { case: 'a slow scroll down', was: false, from: 990, to: 1000, is: false },
  { case: 'a fast scroll up', was: true, from: 2011, to: 2000, is: false },
  { case: 'a slow scroll up', was: true, from: 2010, to: 2000, is: true },
])('$case: collapsed $is', ({ was, from, to, is }) => {
  expect(isCollapsedAfter(was, { from, to, threshold })).toBe(is);
});
