export * from './documents';
export { readCard } from './readCard';
export { readTopUp } from './readTopUp';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useInformationsTopUp } from './useInformationsTopUp';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
