import { useEffect, useEffectEvent, useRef } from 'react';

import { isPermissionDenied } from '@/core/gateway';

const MAX_RETRIES = 3;

/** Retries after "permission denied": the gateway may learn of the user's permissions late. */
export function useRetryWhenDenied(query: { error?: unknown; refetch: () => Promise<unknown> }) {
  const { error, refetch } = query;
  const retries = useRef(0);
  const retry = useEffectEvent(() => {
    if (!isPermissionDenied(error) || retries.current >= MAX_RETRIES) return;
    retries.current += 1;
    // The query reports the error itself.
    refetch().catch(() => undefined);
  });
  useEffect(() => retry(), [error]);
}
