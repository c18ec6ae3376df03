export { type ControlLabels, ControlLabelsContext } from './ControlLabelsContext';
export * from './components';
export * from './icons';
export { testIdPrefix } from './testIdPrefix';
export * from './theme';
export * from './utils';
