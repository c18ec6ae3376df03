/** Keeps the second of two quick presses from what has come into the place of the pressed part. */
export type PressGuard = {
  /** Call it when another screen shows. */
  hearScreen: () => void;
  /** Whether a press that begins now is still meant for the screen before. */
  isEarly: () => boolean;
};
