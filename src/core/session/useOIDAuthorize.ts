import { use, useRef, useState } from 'react';

import {
  identityProvider,
  type Answer,
  type AuthorizationRequest,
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

type ChooseParameters = () => SignInParameters | Promise<SignInParameters>;

function rememberBiometry(isAvailable: boolean) {
  setAppFeatures({
    biometric: {
      isBiometricsEnabled: isAvailable,
      isBiometricsLoading: false,
      isBiometricsSupported: isAvailable,
    },
  });
}

/** Signs the user in through the identity provider's page. There is no other way. */
export function useOIDAuthorize() {
  const [running, setRunning] = useState<readonly object[]>([]);
  const { client, clearCache, purge } = useGraphqlInfo();
  const { i18n } = useLocalization();
  const { signIn } = useAuth();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { showSnackbar, hideSnackbar } = use(SnackbarContext);
  const lastFailure = useRef(-1);
  const authenticationFlow = useRemoteConfigRecord('authenticationFlow')?.value;

  const applyBiometry = (registration?: string) => {
    if (registration === 'true') rememberBiometry(true);
    if (registration === 'unavailable') rememberBiometry(false);
    if (registration === 'false') {
      showBottomSnackbar(i18n.t('common.biometricActivationFailed'), SnackbarType.Error);
    }
  };

  // At the top, since at the bottom it would cover the button to try again.
  const tellFailure = () => {
    lastFailure.current = showSnackbar(i18n.t('common.error.generic'), SnackbarType.Error);
  };

  const authorize = async (request: AuthorizationRequest): Promise<boolean> => {
    const { status, data } = await OpenIdConnectTools.getInstance().authorize(request);
    applyBiometry(data?.params.biometry_registration);
    if (status === 'SUCCESS' && data?.token) return true;
    // No message if the user has closed the provider's page.
    if (status !== 'CANCELLED') tellFailure();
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

  const run = async (
    choose: ChooseParameters,
    onPageEnd: (isAnswered: boolean) => void,
    answer?: Answer,
  ): Promise<boolean> => {
    try {
      const extraParameters = await choose();
      const request = await createRequest(extraParameters);
      request.answer = answer;
      request.onPageEnd = (isAnswered) => {
        clearSignInLink(extraParameters, isAnswered);
        onPageEnd(isAnswered);
      };
      const attempt = authenticationFlow === 'v2' ? authorizeInKnownBrowser : authorize;
      if (!(await attempt(request))) return false;
      // If the store could not be read at the start, it may still hold an earlier user's cache.
      await Promise.all([clearCache(), purge()]);
      void signIn();
      // If the user was already signed in, their open screens are empty now. The sign-in has
      // succeeded even if some can't be refetched.
      await client?.refetchObservableQueries().catch(() => undefined);
      return true;
    } catch (error) {
      console.error(error);
      tellFailure();
      return false;
    }
  };

  /** Also resolves when the user leaves the page. Finishing it later still signs them in. */
  const authorizeWith = async (choose: ChooseParameters, answer?: Answer): Promise<boolean> => {
    const attempt = {};
    const setBusy = (isBusy: boolean) =>
      setRunning((all) => [...all.filter((one) => one !== attempt), ...(isBusy ? [attempt] : [])]);
    setBusy(true);
    hideSnackbar(lastFailure.current);
    return new Promise((resolve) => {
      const onPageEnd = (isAnswered: boolean) => {
        setBusy(isAnswered);
        if (!isAnswered) resolve(false);
      };
      void run(choose, onPageEnd, answer).then((isSignedIn) => {
        // After a sign-in it stays busy until the signed-in screens replace this one.
        if (!isSignedIn) setBusy(false);
        resolve(isSignedIn);
      });
    });
  };

  const tryToAuthorize = (extraParameters: SignInParameters = {}) =>
    authorizeWith(() => extraParameters);

  /** For the welcome screen. A link's parameters win over these, which name the last user. */
  const enter = (extraParameters: SignInParameters = {}) =>
    authorizeWith(async () => (await waitForSignInLink()) ?? extraParameters);

  /** Completes a sign-in whose answer has restarted the app, after Android had killed it. */
  const resume = async () => {
    const answer = config.auth && (await identityProvider.findAnswer(config.auth.redirectUrl));
    if (answer) await authorizeWith(() => ({}), answer);
  };

  return { tryToAuthorize, enter, resume, loading: running.length > 0 };
}
