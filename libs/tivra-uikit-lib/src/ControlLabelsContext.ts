import { createContext } from 'react';

/** Screen reader labels for controls without text. */
export interface ControlLabels {
  close: string;
  clear: string;
  back: string;
  /** The button with three dots, which opens a menu of actions. */
  more: string;
  /** The button that pauses and resumes auto-play. */
  pause: string;
  resume: string;
  /** A dot that marks something as needing attention. */
  attention: string;
  /** A declined transaction's amount, which is struck through. */
  refused: string;
  /** The number of new items on a badge. */
  newItems: (count: string) => string;
  /** The step indicator of a flow. */
  step: (current: number, total: number) => string;
  /** The current page of a carousel. */
  position: (current: number, total: number) => string;
}

export const englishLabels: ControlLabels = {
  close: 'Close',
  clear: 'Clear',
  back: 'Back',
  more: 'More actions',
  pause: 'Stop moving',
  resume: 'Start moving',
  attention: 'Needs your attention',
  refused: 'refused',
  newItems: (count) => `${count} new`,
  step: (current, total) => `Step ${current} of ${total}`,
  position: (current, total) => `${current} of ${total}`,
};

/** The kit has no translations: the app provides these in the user's language. */
export const ControlLabelsContext = createContext(englishLabels);
