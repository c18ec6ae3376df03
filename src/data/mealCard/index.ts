export * from './documents';
export { readCard, readCards } from './readCard';
export { readTopUp } from './readTopUp';
export { isSettled, topUpPayment } from './topUpPayment';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useInformationsTopUp } from './useInformationsTopUp';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
