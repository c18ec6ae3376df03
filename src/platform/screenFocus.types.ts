import type { View } from 'react-native';

export type FollowedScreen = {
  isFocused: () => boolean;
  /** Tells whenever the screen shows again, and answers how to stop that. */
  addListener: (event: 'focus', listener: () => void) => () => void;
};

/**
 * Puts the keyboard and the screen reader on the title of a screen that opens, and back to where
 * they were on one that shows again. Gives what ends that.
 */
export type FollowFocus = (screen: FollowedScreen) => () => void;

/** Puts the keyboard on a part, which it would lose when what it is on goes away. */
export type GiveFocus = (part: View | null) => void;
