export { ControlLabelsContext, type ControlLabels } from './ControlLabelsContext';
export { BottomModal, type BottomModalProps } from './sheet/BottomModal';
export {
  BottomModalV2,
  type BottomModalV2Props,
  type BottomModalV2Ref,
} from './sheet/BottomModalV2';
export {
  BottomSnackbarContext,
  type BottomSnackbarContextValue,
} from './snackbar/BottomSnackbarContext';
export { BottomSnackbarManager } from './snackbar/BottomSnackbarManager';
export { Snackbar, type SnackbarProps } from './snackbar/Snackbar';
export { SnackbarContext, type SnackbarContextValue } from './snackbar/SnackbarContext';
export { SnackbarManager } from './snackbar/SnackbarManager';
export { SnackbarType, type SnackbarConfig, type SnackbarEntry } from './snackbar/snackbarTypes';
