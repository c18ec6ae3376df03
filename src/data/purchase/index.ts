export { askProposals, type ProposalRequest } from './askProposals';
export * from './AsyncPurchaseContext';
export * from './documents';
export type { Order, PurchaseRequest } from './order';
export * from './purchaseHandlerInfos';
export { UpsellStatus } from './UpsellStatus';
export { usePurchaseInfos } from './usePurchaseInfos';
