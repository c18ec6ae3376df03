import type { ReactNode } from 'react';

/** Invisible character that prevents a line break. */
const WORD_JOINER = '\u2060';
const NO_BREAK_SPACE = '\u00a0';

/** Matches after the hyphen in "faites-le" and "rendez-vous", whose parts belong on one line. */
const BEFORE_PRONOUN =
  /(?<=\p{L}-)(?=(?:je|tu|ils?|elles?|on|ce|[nv]ous|moi|l[ea]s?|lui|leur|en|y)(?!\p{L}))/gu;

/**
 * Prevents line breaks within "e-cards", "20 €", "Sure ?" and "soon ❤". Not for text that can be
 * copied, as the invisible characters would be copied, too.
 */
export function preventLineBreaks(children: ReactNode): ReactNode {
  if (Array.isArray(children)) return children.map(preventLineBreaks);
  if (typeof children !== 'string') return children;
  return children
    .replace(/(?<![\p{L}-])e-(?=\p{L})/giu, (start) => start + WORD_JOINER)
    .replace(BEFORE_PRONOUN, WORD_JOINER)
    .replace(/(?<!\s) (?=[?!:;%»\p{Extended_Pictographic}]|€(?!\s?\d))/gu, NO_BREAK_SPACE);
}
