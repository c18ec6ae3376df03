export { useGoBackHandler } from './useGoBackHandler';
export { useHasLasted } from './useHasLasted';
export { useKeyboardAvoidingInput } from './useKeyboardAvoidingInput';
export { useKeyboardHeight } from './useKeyboardHeight';
export { useOpenLink, type OpenLink } from './useOpenLink';
export { usePageFoot } from './usePageFoot';
export { useReturnToFront } from './useReturnToFront';
export { useSetMaxBrightness } from './useSetMaxBrightness';
export { useUploadDocuments } from '../upload';
