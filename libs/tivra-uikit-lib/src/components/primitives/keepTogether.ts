import type { ReactNode } from 'react';

/** An invisible sign at which no line ends. */
const JOINER = '\u2060';

/** "e-cards" stays on one line: "e-" alone at the end of one reads like a slip. */
export function keepTogether(children: ReactNode): ReactNode {
  if (Array.isArray(children)) return children.map(keepTogether);
  if (typeof children !== 'string') return children;
  return children.replace(/(?<![\p{L}-])e-(?=\p{L})/giu, (start) => start + JOINER);
}
