import { createContext } from 'react';

/** What screen readers say for controls that are drawn as a bare icon. */
export interface ControlLabels {
  close: string;
  clear: string;
  back: string;
  /** The dots that open a menu of actions. */
  more: string;
}

/** The kit looks up no text: the app provides these in the user's language. */
export const ControlLabelsContext = createContext<ControlLabels>({
  close: 'Close',
  clear: 'Clear',
  back: 'Back',
  more: 'More actions',
});
