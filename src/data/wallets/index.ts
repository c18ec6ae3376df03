export * from './documents';
export { useWallets } from './useWallets';
export { useGetEndowment } from './useGetEndowment';
