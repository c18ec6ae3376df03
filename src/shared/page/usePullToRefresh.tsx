import { useState } from 'react';

import { RefreshControl } from '../components/RefreshControl';

/**
 * The control by which a list or a page is pulled down to load it again. It turns for the user's own
 * pull only, not whenever something loads.
 */
export function usePullToRefresh(refetch: (() => Promise<unknown>) | undefined) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!refetch) return undefined;

  const refresh = () => {
    setIsRefreshing(true);
    // The query itself tells the failure.
    const stop = () => setIsRefreshing(false);
    refetch().then(stop, stop);
  };
  return <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />;
}
