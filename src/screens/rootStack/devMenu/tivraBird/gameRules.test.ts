import { checkCollision, createPipe, isLevelMark, jumpFrom, prunePipes } from './gameRules';

const SCREEN = 800;
const bird = { x: 100, y: 400, width: 56, height: 48 };
const hangingPipe = { x: 100, y: 0, width: 60, height: 350 };
const standingPipe = { x: 100, y: 500, width: 60, height: 300 };

test.each([
  ['under a hanging pipe', {}, hangingPipe, false],
  ['head at the edge of a hanging pipe', { y: 330 }, hangingPipe, false],
  ['head in a hanging pipe', { y: 329 }, hangingPipe, true],
  ['feet in the rim of a standing pipe', { y: 512 }, standingPipe, false],
  ['belly in a standing pipe', { y: 513 }, standingPipe, true],
  ['beak at a pipe', { y: 300 }, { ...hangingPipe, x: 156 }, false],
  ['beak in a pipe', { y: 300 }, { ...hangingPipe, x: 155 }, true],
  ['tail just past a pipe', { y: 300 }, { ...hangingPipe, x: 40 }, false],
  ['tail still in a pipe', { y: 300 }, { ...hangingPipe, x: 41 }, true],
  ['at the bottom edge', { y: SCREEN }, { ...hangingPipe, x: 500 }, true],
  ['just above the bottom edge', { y: SCREEN - 1 }, { ...hangingPipe, x: 500 }, false],
])('collision: %s', (_title, position, pipe, isHit) => {
  expect(checkCollision({ ...bird, ...position }, pipe, SCREEN)).toBe(isHit);
});

test('a jump may end above the screen, but not start there', () => {
  expect([300, 20, 0, -20].map((y) => jumpFrom(y, 40))).toEqual([260, -20, 0, -20]);
});

test('the level rises at four scores', () => {
  const scores = Array.from({ length: 1000 }, (_, index) => index * 20);
  expect(scores.filter(isLevelMark)).toEqual([1500, 3000, 5000, 10000]);
});

test('creates pipes past the right edge, at the top or the bottom', () => {
  const window = { width: 390, height: 844 };
  const draws =
    (...numbers: number[]) =>
    () =>
      numbers.shift() ?? 0;
  expect(createPipe(window, 7, draws(0.5, 0.2, 0.4))).toEqual({
    id: 7,
    x: 540,
    y: 0,
    width: 60,
    height: 350,
    type: 'light',
  });
  expect(createPipe(window, 8, draws(0.5, 0.8, 0.4))).toMatchObject({ y: 494, height: 350 });
});

test('removes a pipe once it is completely off screen', () => {
  const pipes = [1, 2, 3].map((id) => ({ ...hangingPipe, id, type: 'light' as const }));
  const positions = new Map([
    [1, -60],
    [2, -59],
  ]);
  expect(prunePipes(pipes, positions).map(({ id }) => id)).toEqual([2, 3]);
});
