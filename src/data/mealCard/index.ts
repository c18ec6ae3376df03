export * from './documents';
export { fetchMealCard, fetchMealCards, toMealCards } from './fetchMealCards';
export { fetchTopUp, toTopUp } from './fetchTopUp';
export {
  bankCardLink,
  isSettled,
  topUpPayment,
  type BankCardLink,
  type TopUpPayment,
} from './topUpPayment';
export { useBeneficiaryId } from './useBeneficiaryId';
export { useInformationsTopUp } from './useInformationsTopUp';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
