import type { UserDistributions } from '@/data/distributions';

export enum DistributionType {
  GENERIC,
  SHARED,
}

export const receivedOf = ({ dpsAssignedCredits, genericDistributions }: UserDistributions) => [
  ...(dpsAssignedCredits?.items ?? []),
  ...(genericDistributions?.items ?? []),
];
export const givenAwayOf = ({ sharedDistributions }: UserDistributions) =>
  sharedDistributions?.items ?? [];
