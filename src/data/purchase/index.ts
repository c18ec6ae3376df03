export * from './AsyncPurchaseContext';
export { UpsellStatus } from './UpsellStatus';
