import { createContext } from 'react';

/** What screen readers say for controls that are drawn as a bare icon. */
export interface ControlLabels {
  close: string;
  clear: string;
}

/** The kit looks up no text: the app provides these in the user's language. */
export const ControlLabelsContext = createContext<ControlLabels>({
  close: 'Close',
  clear: 'Clear',
});
