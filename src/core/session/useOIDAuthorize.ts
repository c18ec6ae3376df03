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

export type SignInParameters = Record<string, string | undefined>;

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
  const [loading, setLoading] = useState(false);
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
    if (status === 'SUCCESS' && data?.token) {
      await clearCache();
      void signIn();
      return true;
    }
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

  const tryToAuthorize = async (extraParameters: SignInParameters = {}): Promise<boolean> => {
    setLoading(true);
    try {
      const request = await createRequest(extraParameters);
      const attempt = authenticationFlow === 'v2' ? authorizeInKnownBrowser : authorize;
      const isSignedIn = await attempt(request);
      // Stays on after a success, until the signed-in screens take this one's place.
      if (!isSignedIn) setLoading(false);
      return isSignedIn;
    } catch (error) {
      console.error(error);
      tellFailure();
      setLoading(false);
      return false;
    }
  };

  return { tryToAuthorize, loading };
}
