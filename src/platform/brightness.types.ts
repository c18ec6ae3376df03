export type Brightness = {
  /** From 0 to 1. */
  get: () => Promise<number>;
  /** Lights the screen fully, for codes that a till reads. */
  raise: () => Promise<void>;
  /** Gives back the light from before. */
  restore: () => Promise<void>;
};
