import { createContext, type ReactElement, type ReactNode } from 'react';

import type { SnackbarConfig, SnackbarEntry, SnackbarType } from './snackbarTypes';

export interface SnackbarContextValue {
  /** Returns the snackbar's id. */
  showSnackbar: (
    message: ReactNode,
    type: SnackbarType,
    config?: SnackbarConfig | null,
    leftComponent?: ReactElement | null,
    rightComponent?: ReactElement | null,
  ) => number;
  /** Without an id, hides the newest snackbar. */
  hideSnackbar: (id?: number) => void;
  snackbars: readonly SnackbarEntry[];
  isSnackbarShown: boolean;
}

export const SnackbarContext = createContext<SnackbarContextValue>({
  showSnackbar: () => -1,
  hideSnackbar: () => {},
  snackbars: [],
  isSnackbarShown: false,
});
