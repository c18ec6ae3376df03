import type { FontName } from '../lettering.ts';

/** A shop's branding. The essential part is in the middle, so that a square crop keeps it. */
export type Mark = {
  ground: string;
  /** Colour of the name on `ground`. */
  ink: string;
  font: FontName;
  art: () => string;
};
