/** Ignores presses right after a screen or panel has opened: they were meant for what it covers. */
export type PressGuard = {
  /** Properties for the view around the whole app. */
  listeners: object;
  /** Call this when another screen shows. */
  onScreenChange: () => void;
};
