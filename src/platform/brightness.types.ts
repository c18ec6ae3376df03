export type Brightness = {
  /** From 0 to 1. */
  get: () => Promise<number>;
  /** Full brightness, for codes that are scanned at the till. */
  raise: () => Promise<void>;
  /** Restores the previous brightness. */
  restore: () => Promise<void>;
};
