export type { SnackbarOptions } from './SnackbarContext';
export { useSnackbars } from './SnackbarContext';
export { SnackbarProviderV2 } from './SnackbarProviderV2';
