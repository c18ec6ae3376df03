import { useEffect, useEffectEvent, useState } from 'react';

import { useGraphqlInfo } from '@/core/gateway';
import { useAuth, useOIDAuthorize } from '@/core/session';

import type { AuthParameter } from './readLink';

const DELAY = 1000;

const toRequest = ({ name, value }: AuthParameter): Record<string, string> =>
  name === 'reset-password'
    ? { 'reset-password': value, 'from-beneficiary': 'true' }
    : { invitation: value };

/** An invitation or a new password starts with a sign-in, after whoever is signed in has left. */
export function useDeepLinkAuthRedirection() {
  const { isSignout, loading, signOut } = useAuth();
  const { clearCache } = useGraphqlInfo();
  const { tryToAuthorize } = useOIDAuthorize();
  const [parameter, setParameter] = useState<AuthParameter | null>(null);

  const enter = async (request: Record<string, string>) => {
    setParameter(null);
    try {
      await clearCache();
      await tryToAuthorize(request);
    } catch (error) {
      console.warn('The sign-in of a link did not succeed: ', error);
    }
  };
  const proceed = useEffectEvent(() => {
    if (!isSignout) void signOut();
    else if (parameter) void enter(toRequest(parameter));
  });

  useEffect(() => {
    if (!parameter || loading) return undefined;
    const timer = setTimeout(proceed, DELAY);
    return () => clearTimeout(timer);
  }, [parameter, isSignout, loading]);

  return { redirectToTivraAuth: setParameter };
}
