import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export const SnackbarType = {
  Success: 'success',
  Error: 'error',
  Info: 'info',
  Archive: 'archive',
  Warning: 'warning',
} as const;
export type SnackbarType = (typeof SnackbarType)[keyof typeof SnackbarType];

export interface SnackbarConfig {
  /** In points, added to the default position. */
  spacingFromBottom?: number;
  /** Pages already leave room for it, so only sheets push it up. */
  hasRoomOnPages?: boolean;
  /** Stays until its button is pressed or it is hidden by code. */
  permanent?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** No limit when absent. */
  numberOfLines?: number;
  /** Set by the manager that shows the bar. */
  fromBottom?: boolean;
}

export interface SnackbarOptions {
  message: ReactNode;
  type: SnackbarType;
  config: SnackbarConfig | null;
  /** Replaces the type's icon. */
  leftComponent?: ReactElement | null;
  /** Replaces the close button or action; pass an empty element for neither. */
  rightComponent?: ReactElement | null;
  /** Called when the close button or action is pressed, right before the snackbar closes. */
  onPress?: () => void;
  /** The action label of an archive snackbar. */
  label?: string;
}

export interface SnackbarEntry extends SnackbarOptions {
  id: number;
}

export interface SnackbarManagerProps {
  /** Identifies who the snackbars are for: a change removes them. */
  resetKey?: unknown;
  children: ReactNode;
}
