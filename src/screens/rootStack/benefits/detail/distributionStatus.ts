import type { Distribution, DistributionDetails } from '@/data/distributions';

type Status = 'noLeftAmount' | 'active' | 'expired' | 'cancel';

/** The banner's status. Undefined for an active share, or if the status is unknown. */
export function getStatus(
  item: Distribution,
  { labelBadge, noLeftAmount, isExpire, activeWallet }: DistributionDetails,
): Status | undefined {
  const isShared = item.__typename === 'SharedDistribution';
  if (!labelBadge) return undefined;
  if (noLeftAmount) return 'noLeftAmount';
  if (activeWallet) return isShared ? undefined : 'active';
  return isExpire ? 'expired' : 'cancel';
}
