import { createContext, type ReactElement, type ReactNode } from 'react';

import type { SnackbarConfig, SnackbarEntry, SnackbarType } from './snackbarTypes';

export interface BottomSnackbarContextValue {
  /**
   * Answers the id of the new bar: whoever shows a permanent notice keeps it, to take down that one
   * and no other.
   */
  showBottomSnackbar: (
    message: ReactNode,
    type: SnackbarType,
    config?: SnackbarConfig | null,
    leftComponent?: ReactElement | null,
    rightComponent?: ReactElement | null,
    onPress?: () => void,
    label?: string,
  ) => number;
  /** Without an id, takes away the newest bar. */
  hideBottomSnackbar: (id?: number) => void;
  snackbars: readonly SnackbarEntry[];
  isSnackbarShown: boolean;
  /** The tab bar is on screen: bars rest above it. */
  isScreenWithTab: boolean;
  setIsScreenWithTab: (isScreenWithTab: boolean) => void;
  /** Bars shrink to their icon. */
  isSmall: boolean;
  setIsSmall: (isSmall: boolean) => void;
}

const nothing = () => {};

export const BottomSnackbarContext = createContext<BottomSnackbarContextValue>({
  showBottomSnackbar: () => -1,
  hideBottomSnackbar: nothing,
  snackbars: [],
  isSnackbarShown: false,
  isScreenWithTab: false,
  setIsScreenWithTab: nothing,
  isSmall: false,
  setIsSmall: nothing,
});
