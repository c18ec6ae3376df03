export * from './AsyncPurchaseContext';
export * from './documents';
export { fetchProposals, type ProposalRequest } from './fetchProposals';
export type { Order, PurchaseRequest } from './order';
export * from './purchaseHandlerInfos';
export { UpsellStatus } from './UpsellStatus';
export { usePurchaseInfos } from './usePurchaseInfos';
