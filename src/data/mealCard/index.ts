export { useIsFoodIsSubscribed } from './useIsFoodIsSubscribed';
