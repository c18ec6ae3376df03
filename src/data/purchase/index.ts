export * from './AsyncPurchaseContext';
export * from './documents';
export { UpsellStatus } from './UpsellStatus';
export { usePurchaseInfos } from './usePurchaseInfos';
