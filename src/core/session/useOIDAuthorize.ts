import { use, useState } from 'react';

import type { AuthorizationRequest } from '@/platform/identityProvider';
import { productAnalytics } from '@/platform/productAnalytics';
import type { CustomTabBrowser } from '@/platform/signInBrowser.types';
import { system } from '@/platform/system';
import { trackingPermission } from '@/platform/trackingPermission';
import { BottomSnackbarContext, SnackbarContext, SnackbarType } from '@qirv-uikit';

import { config } from '../config';
import { useGraphqlInfo } from '../gateway';
import { LocalizeTools, useLocalization } from '../localization';
import { setAppFeatures } from '../records';
import { useRemoteConfigRecord } from '../remoteConfig';
import { useAuth } from './AuthContext';
import { OpenIdConnectTools } from './OpenIdConnectTools';
import { readSignInLink, signInLinkVar, type SignInParameters } from './signInLink';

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
      ...extraParameters,
    },
  };
}

function rememberBiometry(isAvailable: boolean) {
  setAppFeatures({
    biometric: {
      isBiometricsEnabled: isAvailable,
      isBiometricsLoading: false,
      isBiometricsSupported: isAvailable,
    },
  });
}

/** The one way into a session: the identity provider's page, then the home of whoever signed in. */
export function useOIDAuthorize() {
  const [running, setRunning] = useState(0);
  const { clearCache } = useGraphqlInfo();
  const { i18n } = useLocalization();
  const { signIn } = useAuth();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { showSnackbar } = use(SnackbarContext);
  const authenticationFlow = useRemoteConfigRecord('authenticationFlow')?.value;

  const applyBiometry = (registration?: string) => {
    if (registration === 'true') rememberBiometry(true);
    if (registration === 'unavailable') rememberBiometry(false);
    if (registration === 'false') {
      showBottomSnackbar(i18n.t('common.biometricActivationFailed'), SnackbarType.Error);
    }
  };

  // At the top, as the button for another try is at the bottom.
  const tellFailure = () => showSnackbar(i18n.t('common.error.generic'), SnackbarType.Error);

  const authorize = async (request: AuthorizationRequest): Promise<boolean> => {
    const { status, data } = await OpenIdConnectTools.getInstance().authorize(request);
    applyBiometry(data?.params.biometry_registration);
    if (status === 'SUCCESS' && data?.token) return true;
    // Whoever has closed the provider's page knows it.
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

  const authorizeWith = async (
    choose: () => SignInParameters | Promise<SignInParameters>,
  ): Promise<boolean> => {
    setRunning((count) => count + 1);
    try {
      const extraParameters = await choose();
      const request = await createRequest(extraParameters);
      const attempt = authenticationFlow === 'v2' ? authorizeInKnownBrowser : authorize;
      if (await attempt(request)) {
        if (signInLinkVar() === extraParameters) signInLinkVar(null);
        await clearCache();
        void signIn();
        // Goes on loading until the signed-in screens take this one's place.
        return true;
      }
    } catch (error) {
      console.error(error);
      tellFailure();
    }
    setRunning((count) => count - 1);
    return false;
  };

  const tryToAuthorize = (extraParameters: SignInParameters = {}) =>
    authorizeWith(() => extraParameters);

  /** From the welcome screen: what a link has brought goes before whoever was here last. */
  const enter = (extraParameters: SignInParameters = {}) =>
    authorizeWith(async () => (await readSignInLink()) ?? extraParameters);

  return { tryToAuthorize, enter, loading: running > 0 };
}
