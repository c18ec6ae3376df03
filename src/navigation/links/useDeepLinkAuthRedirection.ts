import { useEffect, useEffectEvent, useState } from 'react';

import { useGraphqlInfo } from '@/core/gateway';
import { useAuth, useOIDAuthorize } from '@/core/session';

import type { AuthParameter } from './readLink';

const DELAY = 1000;

const toRequest = ({ name, value }: AuthParameter): Record<string, string> =>
  name === 'reset-password'
    ? { 'reset-password': value, 'from-beneficiary': 'true' }
    : { invitation: value };

/** An invitation or a new password starts with a sign-in, once nobody is signed in any more. */
export function useDeepLinkAuthRedirection() {
  const { isSignout, loading } = useAuth();
  const { clearCache } = useGraphqlInfo();
  const { tryToAuthorize } = useOIDAuthorize();
  const [parameter, setParameter] = useState<AuthParameter | null>(null);
  const isFree = isSignout && !loading;

  const enter = useEffectEvent(async () => {
    if (!parameter) return;
    setParameter(null);
    try {
      await clearCache();
      await tryToAuthorize(toRequest(parameter));
    } catch (error) {
      console.warn('The sign-in of a link did not succeed: ', error);
    }
  });

  useEffect(() => {
    if (!parameter || !isFree) return undefined;
    const timer = setTimeout(() => void enter(), DELAY);
    return () => clearTimeout(timer);
  }, [parameter, isFree]);

  return {
    redirectToTivraAuth: setParameter,
    /** Whoever is signed in has to leave first, or to refuse. */
    isWaiting: parameter !== null && !isSignout,
    refuse: () => setParameter(null),
  };
}
