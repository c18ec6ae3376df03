import type { AnimationDocument } from './AnimationProps';
import { playStills } from './playStills';

const animation: AnimationDocument = {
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
  const options = { loop, showFrame: jest.fn(), onEnd: jest.fn() };
  return { ...options, stop: playStills(animation, options) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows the stills in turn and ends after the full duration', () => {
  const { showFrame, onEnd } = play(false);
  expect(showFrame.mock.calls).toEqual([[5]]);
  jest.advanceTimersByTime(3999);
  expect(showFrame.mock.calls).toEqual([[5], [30]]);
  expect(onEnd).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('shows one still for a loop; never ends once stopped', () => {
  const loop = play(true);
  const stopped = play(false);
  stopped.stop();
  jest.advanceTimersByTime(60_000);
  expect(loop.showFrame).toHaveBeenCalledTimes(1);
  expect(loop.onEnd).not.toHaveBeenCalled();
  expect(stopped.onEnd).not.toHaveBeenCalled();
});
