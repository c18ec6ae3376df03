export * from './documents';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useInformationsTopUp } from './useInformationsTopUp';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
