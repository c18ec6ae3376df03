/**
 * Ignores presses for a moment after a screen or a panel has opened: they were meant for what was there
 * before.
 */
export type PressGuard = {
  /** Properties for the view around the whole app. */
  listeners: object;
  /** Call this when another screen shows. */
  hearScreen: () => void;
};
