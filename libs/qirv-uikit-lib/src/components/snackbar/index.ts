export { BottomSnackbarContext, type BottomSnackbarContextValue } from './BottomSnackbarContext';
export { BottomSnackbarManager } from './BottomSnackbarManager';
export { Snackbar, type SnackbarProps } from './Snackbar';
export { SnackbarContext, type SnackbarContextValue } from './SnackbarContext';
export { SnackbarManager } from './SnackbarManager';
export { SnackbarType, type SnackbarConfig, type SnackbarEntry } from './snackbarTypes';
