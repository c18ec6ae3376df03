import type { TivraBirdStates } from '@/core/state';

export type Box = { x: number; y: number; width: number; height: number };
/** Hangs from the top if `y` is 0, otherwise stands on the bottom. */
export type Pipe = Box & { id: number; type: 'light' };
type Size = { width: number; height: number };

export const FALL = 20;
export const FALL_INTERVAL = 100;
export const FALL_PAUSE = 200;
export const TAP_JUMP = 40;
export const LONG_PRESS_JUMP = 100;
export const POINTS = 20;
export const PIPE_INTERVAL = 100;
export const PRUNING_PAUSE = 500;

export const spring = { mass: 0.5, stiffness: 210, damping: 20, velocity: 0 };

export const creationInterval = (level: number) => 1500 - 100 * level;
export const pruningInterval = (level: number) => 6000 - 200 * level;
export const pipeStep = (level: number) => 10 * level;

const levelMarks = [1500, 3000, 5000, 10000];
export const isLevelMark = (score: number) => levelMarks.includes(score);

export const isPlaying = (state: TivraBirdStates['state']) =>
  state === 'running' || state === 'resumed' || state === 'paused';

/** A bird at the upper edge stays where it is. */
export const jumpFrom = (y: number, dy: number) => (y <= 0 ? y : y - dy);

export const pipeStart = (window: Size) => window.width + 150;
export const isPipeShown = (x: number, window: Size) => x <= window.width + 50;

export function createPipe(window: Size, id: number, random: () => number = Math.random): Pipe {
  const height = 300 + random() * 100;
  const hangs = random() < 0.5;
  return {
    id,
    x: pipeStart(window),
    y: hangs ? 0 : window.height - height,
    width: 50 + random() * 25,
    height,
    type: 'light',
  };
}

/** Drops the pipes that have left the screen, based on their latest positions. */
export const prunePipes = (pipes: readonly Pipe[], positions: ReadonlyMap<number, number>) =>
  pipes.filter(({ id, x, width }) => (positions.get(id) ?? x) > -width);

/** Lenient hitbox: ignores the edges of the bird and the rim of the pipe. */
export function checkCollision(bird: Box, pipe: Box, screenHeight: number): boolean {
  if (bird.y >= screenHeight) return true;
  return (
    bird.x < pipe.x + pipe.width &&
    bird.x + bird.width > pipe.x &&
    bird.y + 20 < pipe.y + pipe.height &&
    bird.y + bird.height - 30 > pipe.y + 30
  );
}
