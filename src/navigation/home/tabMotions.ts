import { Easing, withSequence, withTiming } from 'react-native-reanimated';

const to = (value: number, duration: number) =>
  withTiming(value, { duration, easing: Easing.linear });

/** How a tab's icon animates when the tab gains focus. */
export type TabMotion = { animates: 'rotate' | 'scale'; play: () => number };

export const shake: TabMotion = {
  animates: 'rotate',
  play: () => withSequence(to(25, 100), to(-25, 100), to(0, 100)),
};
export const pulse: TabMotion = {
  animates: 'scale',
  play: () => withSequence(to(1.2, 200), to(1, 200)),
};
export const halfTurn: TabMotion = {
  animates: 'rotate',
  play: () => withSequence(to(180, 400), to(0, 0)),
};
