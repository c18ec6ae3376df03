import { use, useRef, useState } from 'react';

import {
  identityProvider,
  type AuthorizationRequest,
  type SignInRedirect,
} from '@/platform/identityProvider';
import { productAnalytics } from '@/platform/productAnalytics';
import type { CustomTabBrowser } from '@/platform/signInBrowser.types';
import { system } from '@/platform/system';
import { trackingPermission } from '@/platform/trackingPermission';
import { BottomSnackbarContext, SnackbarContext, SnackbarType } from '@qirv-uikit';

import { config } from '../config';
import { useGraphqlInfo } from '../gateway';
import { LocalizeTools, useLocalization } from '../localization';
import { useRemoteConfigRecord } from '../remoteConfig';
import { setAppFeatures } from '../state';
import { useAuth } from './AuthContext';
import { OpenIdConnectTools } from './OpenIdConnectTools';
import { clearSignInLink, waitForSignInLink, type SignInParameters } from './signInLink';

const scopes = [
  'openid',
  'profile',
  'from-beneficiary',
  'invitation',
  'offline_access',
  'reset-password',
  'denied-tracking',
];

const customTabs: CustomTabBrowser[] = ['chromeCustomTab', 'samsungCustomTab', 'firefoxCustomTab'];

/**
 * The provider's cookies would sign the last user in without asking. So it has to ask, unless a
 * login or a link names the user.
 */
function choosePrompt({ login, ...parameters }: SignInParameters): string | undefined {
  const isNamed = login || parameters.invitation || parameters['reset-password'];
  const prompts = `${isNamed ? '' : 'login'} ${config.auth?.prompt ?? ''}`.split(' ');
  return [...new Set(prompts)].join(' ').trim() || undefined;
}

async function createRequest(extraParameters: SignInParameters): Promise<AuthorizationRequest> {
  const isTrackingDenied = (await trackingPermission.getStatus()) === 'denied';
  productAnalytics.setDeviceId(system.uniqueId);
  return {
    issuer: config.auth?.url ?? '',
    clientId: config.auth?.clientId ?? '',
    redirectUrl: config.auth?.redirectUrl ?? '',
    additionalHeaders: config.auth?.additionalHeaders ?? {},
    scopes,
    additionalParameters: {
      is_mobile: 'true',
      device_biometry_available: 'true',
      'denied-tracking': String(isTrackingDenied),
      amp_device_id: system.uniqueId,
      locale: LocalizeTools.getMainLocale(),
      prompt: choosePrompt(extraParameters),
      ...extraParameters,
    },
  };
}

type GetParameters = () => SignInParameters | Promise<SignInParameters>;

function setBiometryAvailable(isAvailable: boolean) {
  setAppFeatures({
    biometric: {
      isBiometricsEnabled: isAvailable,
      isBiometricsLoading: false,
      isBiometricsSupported: isAvailable,
    },
  });
}

/** Signs the user in on the identity provider's page. There is no other way to sign in. */
export function useOIDAuthorize() {
  const [attempts, setAttempts] = useState<readonly object[]>([]);
  const { client, clearCache, purge } = useGraphqlInfo();
  const { i18n } = useLocalization();
  const { signIn } = useAuth();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { showSnackbar, hideSnackbar } = use(SnackbarContext);
  const failureSnackbar = useRef(-1);
  const authenticationFlow = useRemoteConfigRecord('authenticationFlow')?.value;

  const handleBiometryRegistration = (registration?: string) => {
    if (registration === 'true') setBiometryAvailable(true);
    if (registration === 'unavailable') setBiometryAvailable(false);
    if (registration === 'false') {
      showBottomSnackbar(i18n.t('common.biometricActivationFailed'), SnackbarType.Error);
    }
  };

  // At the top, since at the bottom it would cover the sign-in button.
  const showFailure = () => {
    failureSnackbar.current = showSnackbar(i18n.t('common.error.generic'), SnackbarType.Error);
  };

  const authorize = async (request: AuthorizationRequest): Promise<boolean> => {
    const { status, data } = await OpenIdConnectTools.getInstance().authorize(request);
    handleBiometryRegistration(data?.params.biometry_registration);
    if (status === 'SUCCESS' && data?.token) return true;
    // No message if the user has closed the provider's page.
    if (status !== 'CANCELLED') showFailure();
    return false;
  };

  const authorizeInKnownBrowser = async (request: AuthorizationRequest): Promise<boolean> => {
    try {
      return await authorize({ ...request, androidAllowCustomTabs: customTabs });
    } catch (error) {
      console.error(error);
      return authorize(request);
    }
  };

  const runAttempt = async (
    getParameters: GetParameters,
    onPageEnd: (hasRedirected: boolean) => void,
    redirect?: SignInRedirect,
  ): Promise<boolean> => {
    try {
      const extraParameters = await getParameters();
      const request = await createRequest(extraParameters);
      request.redirect = redirect;
      request.onPageEnd = (hasRedirected) => {
        clearSignInLink(extraParameters, hasRedirected);
        onPageEnd(hasRedirected);
      };
      const authorizeInBrowser = authenticationFlow === 'v2' ? authorizeInKnownBrowser : authorize;
      if (!(await authorizeInBrowser(request))) return false;
      // If the store could not be read at the start, it may still hold an earlier user's cache.
      await Promise.all([clearCache(), purge()]);
      void signIn();
      // If the user was already signed in, their open screens are empty now. The sign-in has
      // succeeded even if some can't be refetched.
      await client?.refetchObservableQueries().catch(() => undefined);
      return true;
    } catch (error) {
      console.error(error);
      showFailure();
      return false;
    }
  };

  /** Also resolves when the user leaves the page. Finishing it later still signs them in. */
  const authorizeWith = async (
    getParameters: GetParameters,
    redirect?: SignInRedirect,
  ): Promise<boolean> => {
    const attempt = {};
    const setBusy = (isBusy: boolean) =>
      setAttempts((all) => [
        ...all.filter((other) => other !== attempt),
        ...(isBusy ? [attempt] : []),
      ]);
    setBusy(true);
    hideSnackbar(failureSnackbar.current);
    return new Promise((resolve) => {
      const onPageEnd = (hasRedirected: boolean) => {
        setBusy(hasRedirected);
        if (!hasRedirected) resolve(false);
      };
      void runAttempt(getParameters, onPageEnd, redirect).then((isSignedIn) => {
        // After a sign-in it stays busy until the signed-in screens replace this one.
        if (!isSignedIn) setBusy(false);
        resolve(isSignedIn);
      });
    });
  };

  const tryToAuthorize = (extraParameters: SignInParameters = {}) =>
    authorizeWith(() => extraParameters);

  /** For the welcome screen. A link's parameters win over these, which name the last user. */
  const signInFromWelcome = (extraParameters: SignInParameters = {}) =>
    authorizeWith(async () => (await waitForSignInLink()) ?? extraParameters);

  /** Completes a sign-in whose redirect has restarted the app, after Android had killed it. */
  const resume = async () => {
    const redirect = config.auth && (await identityProvider.findRedirect(config.auth.redirectUrl));
    if (redirect) await authorizeWith(() => ({}), redirect);
  };

  return { tryToAuthorize, signInFromWelcome, resume, loading: attempts.length > 0 };
}
