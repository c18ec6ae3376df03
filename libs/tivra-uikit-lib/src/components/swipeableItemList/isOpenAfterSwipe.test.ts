import { isOpenAfterSwipe } from './isOpenAfterSwipe';

test.each([
  ['closed', -20, 'closed'],
  ['closed', -40, 'open'],
  ['closed', 40, 'closed'],
  ['open', 20, 'open'],
  ['open', 40, 'closed'],
])('a %s row dragged by %i ends up %s', (before, translation, after) => {
  expect(isOpenAfterSwipe(before === 'open', translation, 30)).toBe(after === 'open');
});
