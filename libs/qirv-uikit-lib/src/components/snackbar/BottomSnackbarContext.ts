import { createContext, type ReactElement, type ReactNode } from 'react';

import type { SnackbarConfig, SnackbarEntry, SnackbarType } from './snackbarTypes';

export interface BottomSnackbarContextValue {
  /** Returns the snackbar's id. Keep it for a permanent one, to hide that one and no other. */
  showBottomSnackbar: (
    message: ReactNode,
    type: SnackbarType,
    config?: SnackbarConfig | null,
    leftComponent?: ReactElement | null,
    rightComponent?: ReactElement | null,
    onPress?: () => void,
    label?: string,
  ) => number;
  /** Without an id, hides the newest snackbar. */
  hideBottomSnackbar: (id?: number) => void;
  snackbars: readonly SnackbarEntry[];
  isSnackbarShown: boolean;
  /** Places snackbars above the tab bar. */
  isScreenWithTab: boolean;
  setIsScreenWithTab: (isScreenWithTab: boolean) => void;
  /** Collapses snackbars to their icon. */
  isSmall: boolean;
  setIsSmall: (isSmall: boolean) => void;
}

const noop = () => {};

export const BottomSnackbarContext = createContext<BottomSnackbarContextValue>({
  showBottomSnackbar: () => -1,
  hideBottomSnackbar: noop,
  snackbars: [],
  isSnackbarShown: false,
  isScreenWithTab: false,
  setIsScreenWithTab: noop,
  isSmall: false,
  setIsSmall: noop,
});
