export { toCardEvent } from './cardEvent';
export * from './cardFilters';
export * from './cardUse';
export * from './documents';
export { activateMultiShopCard } from './activateMultiShopCard';
export { fetchMultiShopCard } from './fetchMultiShopCard';
export { getLoadedPages, refreshCards } from './refreshCards';
export { switchConsumedCard } from './switchConsumedCard';
export {
  OPPOSITION_MULTI_FEES,
  saveCardPhone,
  stopMultiShopCard,
  unlockMultiShopCard,
} from './multiShopCard';
export { useCardPin, useCardVariables } from './useCardPin';
