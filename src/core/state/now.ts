import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useState } from 'react';

import { refreshTimeZone } from '@/platform/timeZone';

const nowVar = makeVar(Date.now());

/**
 * The app's single "now", in milliseconds, for everything that depends on the date. It changes at
 * midnight, when the app returns to the foreground and when a screen opens.
 */
export const useNow = () => useReactiveVar(nowVar);

/** The same for event handlers. Not for rendering, which would miss its changes. */
export const getNow = () => nowVar();

export function updateNow(): void {
  refreshTimeZone();
  nowVar(Date.now());
}

/** The "now" at which a response came: what is sorted by it keeps its order until the next one. */
export function useNowAtResponse(response: unknown): number {
  const now = useNow();
  const [last, setLast] = useState({ response, now });
  if (last.response === response) return last.now;
  setLast({ response, now });
  return now;
}
