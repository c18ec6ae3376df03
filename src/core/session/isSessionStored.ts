import { secureStore } from '@/platform/secureStore';

import { REFRESH_TOKEN_KEY } from './TokenStore';

/** Whether a session is stored, read synchronously; undefined if the store is unavailable. */
export function isSessionStored(): boolean | undefined {
  try {
    return secureStore.peek(REFRESH_TOKEN_KEY) !== null;
  } catch {
    return undefined;
  }
}
