import { useState } from 'react';

import { RefreshControl } from '../components/RefreshControl';

/** Pull-to-refresh for a page or a list. Spins only after a pull, not for other refetches. */
export function usePullToRefresh(refetch: (() => Promise<unknown>) | undefined) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!refetch) return undefined;

  const refresh = () => {
    setIsRefreshing(true);
    // The query itself reports the failure.
    const stop = () => setIsRefreshing(false);
    refetch().then(stop, stop);
  };
  return <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />;
}
