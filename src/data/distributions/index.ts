export { cancelShare } from './cancelShare';
export { describeDistribution, type DistributionDetails } from './distributionDetails';
export { sortGivenAway, sortReceived } from './distributionOrder';
export * from './documents';
export { useGetDistributionDetails } from './useGetDistributionDetails';
export { gifts } from './shares';
export { shareDistribution, type Recipient, type Share } from './shareDistribution';
export { useLeftAmount } from './useLeftAmount';
export { useUserDistribution } from './useUserDistribution';
