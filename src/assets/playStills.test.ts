import type { AnimationDocument } from './AnimationProps';
import { playStills } from './playStills';

const film: AnimationDocument = {
  v: '5.7.11',
  fr: 10,
  ip: 0,
  op: 40,
  w: 100,
  h: 100,
  layers: [],
  assets: [],
  markers: [
    { cm: 'still 1', tm: 5, dr: 0 },
    { cm: 'still 2', tm: 30, dr: 0 },
  ],
};

const play = (loop: boolean) => {
  const stage = { loop, show: jest.fn(), end: jest.fn() };
  return { ...stage, stop: playStills(film, stage) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows the stills in turn and ends after the full duration', () => {
  const { show, end } = play(false);
  expect(show.mock.calls).toEqual([[5]]);
  jest.advanceTimersByTime(3999);
  expect(show.mock.calls).toEqual([[5], [30]]);
  expect(end).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(end).toHaveBeenCalledTimes(1);
});

it('shows one still for a loop; never ends once stopped', () => {
  const loop = play(true);
  const stopped = play(false);
  stopped.stop();
  jest.advanceTimersByTime(60_000);
  expect(loop.show).toHaveBeenCalledTimes(1);
  expect(loop.end).not.toHaveBeenCalled();
  expect(stopped.end).not.toHaveBeenCalled();
});
