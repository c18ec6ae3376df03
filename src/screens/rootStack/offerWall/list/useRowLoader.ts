import { useEffect, useState } from 'react';

const SHORTEST = 800;

/** A placeholder that stays long enough to be seen, and as long as a refresh runs. */
export function useRowLoader(isRefreshing: boolean) {
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isLoading || isRefreshing) return;
    const timer = setTimeout(() => setIsLoading(false), SHORTEST);
    return () => clearTimeout(timer);
  }, [isLoading, isRefreshing]);

  return [isLoading, setIsLoading] as const;
}
