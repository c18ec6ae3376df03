import { placePanel } from './placePanel';

const area = { x: 8, y: 8, width: 374, height: 784 };
const panel = { width: 296, height: 100 };

it.each([
  ['below, at the right edge', { x: 340, y: 100 }, 16, { left: 84, top: 132 }],
  ['below, at the left edge', { x: 40, y: 100 }, 16, { left: 24, top: 132 }],
  ['inside the screen', { x: 355, y: 100 }, 16, { left: 86, top: 132 }],
  ['above if there is no room below', { x: 340, y: 700 }, 0, { left: 68, top: 592 }],
])('opens %s', (_, anchorPosition, horizontalOffset, position) =>
  expect(
    placePanel({
      anchor: { ...anchorPosition, width: 24, height: 24 },
      panel,
      area,
      verticalOffset: 8,
      horizontalOffset,
    }),
  ).toEqual(position),
);

it('stays on a screen shorter than the panel', () => {
  const low = { ...area, height: 90 };
  const { top } = placePanel({
    anchor: { x: 0, y: 40, width: 24, height: 24 },
    panel,
    area: low,
    verticalOffset: 8,
    horizontalOffset: 0,
  });
  expect(top).toBe(low.y);
});
