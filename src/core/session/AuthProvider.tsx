import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react';

import { identityProvider } from '@/platform/identityProvider';
import { push } from '@/platform/push';
import { deleteUserFiles } from '@/platform/userFiles';

import { identify, reset, track } from '../analytics';
import { fetchCached, useGraphqlInfo } from '../gateway';
import { useRegisterDevice, useUnregisterDevice } from '../notifications';
import { resetUserVars } from '../state';
import { withTimeout } from '../withTimeout';
import { AuthContext } from './AuthContext';
import { CURRENT_USER } from './currentUser';
import { isSessionStored } from './isSessionStored';
import { OpenIdConnectTools, type OpenIdRefreshStatus } from './OpenIdConnectTools';

/** How long a sign-out waits for the gateway to unregister this phone. */
const UNREGISTER_TIMEOUT = 3000;
/** How long a start waits for the identity provider, before it trusts the stored session. */
const START_TIMEOUT = 1000;
/** Pause between two attempts to read the session from the phone's store. */
const STORE_RETRY_DELAY = 3000;
/** Pause between two attempts to read the signed-in user. */
const IDENTIFY_RETRY_DELAY = 30_000;

const tools = OpenIdConnectTools.getInstance();

/** Completes a sign-in in the current window: Android may have replaced the original one. */
let signInActiveWindow = async () => undefined as void;

/** Checks the stored session. If the provider is slow, a stored token is enough to go on. */
async function checkSession(): Promise<OpenIdRefreshStatus> {
  const check = tools.refreshAccessTokenIfNeeded();
  const status = await withTimeout(check, START_TIMEOUT, 'LATE');
  if (status !== 'LATE') return status;
  return tools.retrieveRefreshToken().then(
    (token) => (token ? 'NETWORK_ERROR' : 'NOT_AUTHENTICATED'),
    () => 'FAILURE',
  );
}

/** Provides the session's state: still checking, signed in or signed out. */
export function AuthProvider({ children }: PropsWithChildren) {
  // With a stored session the home shows at once, while the session is being checked.
  const [isStored] = useState(isSessionStored);
  const [state, setState] = useState({ loading: !isStored, isSignout: false });
  const client = useApolloClient();
  const { purge, resume } = useGraphqlInfo();
  const { registerDevice } = useRegisterDevice();
  const { unregisterDevice } = useUnregisterDevice();

  // Always a new object: the effect that listens for the session's end has to run again.
  const setIsSignout = (isSignout: boolean) => setState({ loading: false, isSignout });

  const identifyUser = async () => {
    const { session } = tools;
    try {
      const query = client.query({ query: CURRENT_USER, fetchPolicy: 'network-only' });
      // After an error, the cached user will do.
      const data = await query.then(
        (response) => response.data,
        () => fetchCached(client, CURRENT_USER),
      );
      if (tools.isCurrent(session)) await identify(data?.authenticatedUser);
    } catch {
      console.warn('The signed-in user could not be read');
      // Until this succeeds, the phone still gets the messages for the previous user.
      setTimeout(() => void (tools.isCurrent(session) && identifyUser()), IDENTIFY_RETRY_DELAY);
    }
  };

  const signIn = async () => {
    resume();
    void identifyUser();
    void registerDevice();
    void track('authenticationSuccess');
    setIsSignout(false);
  };

  const signOut = async () => {
    const { session } = tools;
    await tools.removeStoredTokens();
    // Unregister while the session lasts: after that the gateway would refuse, and keep sending
    // this user's notifications to the phone.
    await withTimeout(unregisterDevice(), UNREGISTER_TIMEOUT, false);
    if (session !== tools.session) return;
    await tools.logout(true);
  };

  const clearSession = useEffectEvent(async () => {
    const { session } = tools;
    // The gateway may not have unregistered the phone, so its push token is deleted as well.
    push.forgetUser();
    await reset().catch((error: unknown) => console.warn('Analytics could not be reset: ', error));
    deleteUserFiles();
    await purge();
    if (session !== tools.session) return;
    setIsSignout(true);
    resetUserVars();
  });

  useEffect(() => {
    const events = tools.IdToolsEventEmitter;
    if (!state.isSignout) events.once('signOutEvent', () => void clearSession());
    return () => events.removeAllListeners();
  }, [state]);

  const startSession = useEffectEvent(signIn);
  useEffect(() => {
    signInActiveWindow = () => startSession();
  }, []);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const start = async () => {
      const { session } = tools;
      const status = await checkSession();
      if (session !== tools.session || status === 'NOT_AUTHENTICATED') return;
      // The phone's store may be unavailable for a moment, for example before an iPhone's first
      // unlock: then retry later. Not during a sign-in, which may be another user's.
      if (status === 'FAILURE' || identityProvider.isBusy()) {
        setState((current) => (current.loading ? { loading: false, isSignout: true } : current));
        timer = setTimeout(() => void (session === tools.session && start()), STORE_RETRY_DELAY);
      } else if (tools.isCurrent(session)) await startSession();
    };
    void start();
    return () => clearTimeout(timer);
    // Runs again when the phone's language or time zone changes, to update the gateway.
  }, [registerDevice]);

  // Without a stored session the welcome screen shows at once. The check still removes old tokens.
  const isKnownSignedOut = state.loading && isStored === false;
  const visibleState = isKnownSignedOut ? { loading: false, isSignout: true } : state;
  return (
    <AuthContext value={{ ...visibleState, signIn: () => signInActiveWindow(), signOut }}>
      {children}
    </AuthContext>
  );
}
