import { NetworkStatus } from '@apollo/client';
import { useState } from 'react';

const SPINNER_TIME = 2000;

const ignore = () => undefined;

/** Refetches, and shows the spinner long enough to be noticed. */
export function useOfflineRefresh(
  networkStatus: NetworkStatus | undefined,
  refetch: () => Promise<unknown>,
) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function refresh() {
    setIsRefreshing(true);
    const stop = () => setIsRefreshing(false);
    const isFirstLoad = networkStatus === NetworkStatus.loading;
    if (!isFirstLoad) setTimeout(stop, SPINNER_TIME);
    await refetch().catch(ignore);
    if (isFirstLoad) stop();
  }

  return { isRefreshing, refresh };
}
