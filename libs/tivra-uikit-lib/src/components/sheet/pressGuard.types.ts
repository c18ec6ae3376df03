/** Keeps a press from what has come under the finger since somebody decided to press. */
export type PressGuard = {
  /** Call it when another screen shows, or a panel opens over it: it must first come to rest. */
  hearOpening: () => void;
  /** Call it when a panel is gone: only the second of two quick presses was still meant for it. */
  hearClosing: () => void;
  /** Whether a press that begins now reaches nothing. */
  isEarly: () => boolean;
};
