export * from './documents';
export { readCard } from './readCard';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useInformationsTopUp } from './useInformationsTopUp';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
