import { createContext } from 'react';

/** What screen readers say for what is drawn without words. */
export interface ControlLabels {
  close: string;
  clear: string;
  back: string;
  /** The dots that open a menu of actions. */
  more: string;
  /** Stop and start what moves by itself. */
  pause: string;
  resume: string;
  /** A dot that asks for attention. */
  attention: string;
  /** A struck-out amount. */
  refused: string;
  /** The number beside something that holds news. */
  news: (count: string) => string;
  /** The marks of a flow's steps. */
  step: (current: number, total: number) => string;
  /** The marks of pages that are turned. */
  place: (current: number, total: number) => string;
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
  news: (count) => `${count} new`,
  step: (current, total) => `Step ${current} of ${total}`,
  place: (current, total) => `${current} of ${total}`,
};

/** The kit looks up no text: the app provides these in the user's language. */
export const ControlLabelsContext = createContext(englishLabels);
