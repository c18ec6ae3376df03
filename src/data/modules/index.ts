export * from './documents';
export { useIsGestionIsSubscribed } from './useIsGestionIsSubscribed';
