export * from './documents';
export { useIsGestionIsSubscribed } from './useIsGestionIsSubscribed';
export { useIsNewsLetterIsSubscribed } from './useIsNewsLetterIsSubscribed';
