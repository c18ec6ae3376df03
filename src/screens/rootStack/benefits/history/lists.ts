import type { UserDistributions } from '@/data/distributions';

export enum DistributionType {
  GENERIC,
  SHARED,
}

export const getReceived = ({ dpsAssignedCredits, genericDistributions }: UserDistributions) => [
  ...(dpsAssignedCredits?.items ?? []),
  ...(genericDistributions?.items ?? []),
];
export const getShared = ({ sharedDistributions }: UserDistributions) =>
  sharedDistributions?.items ?? [];
