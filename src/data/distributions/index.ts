export { cancelShare } from './cancelShare';
export { describeDistribution, type DistributionDetails } from './distributionDetails';
export { sortReceived, sortShared } from './distributionOrder';
export * from './documents';
export { useGetDistributionDetails } from './useGetDistributionDetails';
export { giftCreation } from './giftCreation';
export { shareDistribution, type Recipient, type Share } from './shareDistribution';
export { useLeftAmount } from './useLeftAmount';
export { useUserDistribution } from './useUserDistribution';
