export * from './documents';
export { useGetEndowment } from './useGetEndowment';
