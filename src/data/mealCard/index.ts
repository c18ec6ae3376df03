export { FOOD_CUSTOMER_CARDS } from './documents';
export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
