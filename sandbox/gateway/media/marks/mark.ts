import type { FontName } from '../lettering.ts';

/** How a shop looks. What matters stands in the middle, where a square shows it too. */
export type Mark = {
  ground: string;
  /** For its name, on its ground. */
  ink: string;
  font: FontName;
  art: () => string;
};
