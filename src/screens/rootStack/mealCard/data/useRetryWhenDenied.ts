import { useEffect, useEffectEvent, useRef } from 'react';

import { isPermissionDenied } from '@/core/gateway';

const MOST_RETRIES = 3;

/** Asks again when the gateway says that the user may not ask: it may learn of the right late. */
export function useRetryWhenDenied(query: { error?: unknown; refetch: () => Promise<unknown> }) {
  const { error, refetch } = query;
  const retries = useRef(0);
  const retry = useEffectEvent(() => {
    if (!isPermissionDenied(error) || retries.current >= MOST_RETRIES) return;
    retries.current += 1;
    // The query itself tells the failure.
    refetch().catch(() => undefined);
  });
  useEffect(() => retry(), [error]);
}
