export * from './AsyncPurchaseContext';
export * from './documents';
export { canOrderInApp, purchaseSteps } from './purchaseSteps';
export { UpsellStatus } from './UpsellStatus';
export { usePurchaseInfos } from './usePurchaseInfos';
