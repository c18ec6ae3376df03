import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';

import { useGraphqlInfo } from '@/core/gateway';
import { signInLinkVar, useAuth, useOIDAuthorize } from '@/core/session';
import { identityProvider } from '@/platform/identityProvider';

import type { AuthParameter } from './readLink';

const DELAY = 1000;

const toSignInParameters = ({ name, value }: AuthParameter): Record<string, string> =>
  name === 'reset-password'
    ? { 'reset-password': value, 'from-beneficiary': 'true' }
    : { invitation: value };

/**
 * Starts the sign-in for an invitation or password reset link, once the user is signed out. Never
 * replaces a sign-in page that is already open: the link then waits for the next sign-in.
 */
export function useDeepLinkAuthRedirection() {
  const { isSignout, loading } = useAuth();
  const { clearCache } = useGraphqlInfo();
  const { tryToAuthorize } = useOIDAuthorize();
  const link = useReactiveVar(signInLinkVar);
  const canSignIn = isSignout && !loading;

  const startSignIn = useEffectEvent(async () => {
    if (!link || identityProvider.isBusy()) return;
    try {
      await clearCache();
      await tryToAuthorize(link);
    } catch (error) {
      console.warn('The sign-in from a link failed: ', error);
    }
  });

  useEffect(() => {
    if (!link || !canSignIn) return undefined;
    const timer = setTimeout(() => void startSignIn(), DELAY);
    return () => clearTimeout(timer);
  }, [link, canSignIn]);

  return {
    redirectToTivraAuth: (parameter: AuthParameter) =>
      void signInLinkVar(toSignInParameters(parameter)),
    /** A signed-in user has to sign out first, or refuse the link. */
    isWaiting: link !== null && !isSignout,
    refuse: () => void signInLinkVar(null),
  };
}
