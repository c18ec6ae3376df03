import { secureStore } from '@/platform/secureStore';

import { REFRESH_TOKEN_KEY } from './TokenStore';

/** Whether somebody is signed in, as far as this is known before anything else runs. */
export function isSessionStored(): boolean {
  try {
    return secureStore.peek(REFRESH_TOKEN_KEY) !== null;
  } catch {
    return true;
  }
}
