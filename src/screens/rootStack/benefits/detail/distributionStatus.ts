import type { Distribution, DistributionDetails } from '@/data/distributions';

type Status = 'noLeftAmount' | 'active' | 'expired' | 'cancel';

/** What the banner says; nothing for a share that is simply there, and where nobody knows. */
export function statusOf(
  item: Distribution,
  { labelBadge, noLeftAmount, isExpire, activeWallet }: DistributionDetails,
): Status | undefined {
  const isShared = item.__typename === 'SharedDistribution';
  if (!labelBadge) return undefined;
  if (noLeftAmount) return 'noLeftAmount';
  if (activeWallet) return isShared ? undefined : 'active';
  return isExpire ? 'expired' : 'cancel';
}
