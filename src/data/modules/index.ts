export * from './documents';
export { useIsModuleSubscribed } from './useIsModuleSubscribed';
