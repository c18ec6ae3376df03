import type { ViewInstance } from 'react-native';

export type FocusableScreen = {
  isFocused: () => boolean;
  /** Calls the listener whenever the screen is shown again. Returns the unsubscribe function. */
  addListener: (event: 'focus', listener: () => void) => () => void;
};

/**
 * Moves the focus of the keyboard and the screen reader to the title of a screen that opens, and
 * restores it on a screen that is shown again. Returns a function that stops this.
 */
export type ManageScreenFocus = (screen: FocusableScreen) => () => void;

/** Focuses an element, so that the focus isn't lost when the current one disappears. */
export type FocusElement = (element: ViewInstance | null) => void;
