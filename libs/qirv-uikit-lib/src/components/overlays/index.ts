export { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';
export * from '../sheet';
export * from '../snackbar';
export * from '../tabs';
