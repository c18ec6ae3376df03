import { secureStore } from '@/platform/secureStore';

import { REFRESH_TOKEN_KEY } from './TokenStore';

/** Whether somebody is signed in, before anything else runs; unknown when the store is out of reach. */
export function isSessionStored(): boolean | undefined {
  try {
    return secureStore.peek(REFRESH_TOKEN_KEY) !== null;
  } catch {
    return undefined;
  }
}
