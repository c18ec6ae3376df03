import { useEffect, useState } from 'react';

const MIN_VISIBLE_TIME = 800;

/** Keeps the skeleton up while a refresh runs, and for a minimum time to avoid flicker. */
export function useRowLoader(isRefreshing: boolean) {
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isLoading || isRefreshing) return;
    const timer = setTimeout(() => setIsLoading(false), MIN_VISIBLE_TIME);
    return () => clearTimeout(timer);
  }, [isLoading, isRefreshing]);

  return [isLoading, setIsLoading] as const;
}
