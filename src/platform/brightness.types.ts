export type Brightness = {
  /** Lights the screen fully, for codes that a till reads. */
  raise: () => Promise<void>;
  /** Gives back the light from before. */
  restore: () => Promise<void>;
};
