import { createContext, useContext } from 'react';

import type { snackbarVariants } from '../../theme/variants/snackbarVariants';

export interface SnackbarOptions {
  type?: keyof typeof snackbarVariants;
  /** Minimum distance from the bottom of the screen, in points. */
  bottomOffset?: number;
  /** 24 points wide, before the message. */
  icon?: string;
}

interface Snackbars {
  showSnackbar: (message: string, options?: SnackbarOptions) => void;
}

export const SnackbarContext = createContext<Snackbars | undefined>(undefined);

export function useSnackbars(): Snackbars {
  const snackbars = useContext(SnackbarContext);
  if (!snackbars) {
    throw new Error("Can't find SnackbarProviderV2 above. Put it at the root of the app.");
  }
  return snackbars;
}
