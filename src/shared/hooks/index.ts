export { useCustomQuery } from '../query';
export { useGoBackHandler } from './useGoBackHandler';
export { useKeyboardHeight } from './useKeyboardHeight';
export { useOpenLink, type OpenLink } from './useOpenLink';
export { useSetMaxBrightness } from './useSetMaxBrightness';
