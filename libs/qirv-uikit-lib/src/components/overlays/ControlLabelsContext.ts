export { ControlLabelsContext, type ControlLabels } from '@tivra-uikit/ControlLabelsContext';
