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
  /** Points above the usual place. */
  spacingFromBottom?: number;
  /** Pages end above it by themselves: only sheets push it up. */
  hasRoomOnPages?: boolean;
  /** Stays until its own control or a hide call takes it away. */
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
  /** Stands in place of the type's icon. */
  leftComponent?: ReactElement | null;
  /** Stands in place of the close cross or the action; an empty element leaves the side empty. */
  rightComponent?: ReactElement | null;
  /** Runs when the bar's own control is pressed, just before the bar closes. */
  onPress?: () => void;
  /** The text of an archive bar's action. */
  label?: string;
}

export interface SnackbarEntry extends SnackbarOptions {
  id: number;
}

export interface SnackbarManagerProps {
  /** Whom the bars are meant for: they end when it changes. */
  audience?: unknown;
  children: ReactNode;
}
