export * from './documents';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
