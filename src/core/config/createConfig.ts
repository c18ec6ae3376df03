import type { Profile, Settings } from '@/platform/settings.types';
import type { System } from '@/platform/system.types';

import linkSchemes from './linkSchemes.json';
import {
  baseDefaults,
  publishedDefaults,
  topUpDefaults,
  type RemoteConfigTexts,
} from './remoteDefaults';

export type Config = {
  endpoint: string;
  notificationApiUrl: string;
  appStoreUrl: string;
  googlePlayUrl: string;
  /** The app's own link scheme, "://" included. */
  deepLinkSchema?: string;
  /** Undefined if the deployment has no identity provider. */
  auth?: {
    url: string;
    clientId: string;
    redirectUrl: string;
    additionalHeaders: { Referer: string };
    /** The OpenID `prompt` of every sign-in, such as "consent". */
    prompt?: string;
  };
  /** Services that tokenize cards, and our own URLs to which the bank's page returns. */
  payment: { tokenizerUrl: string; cardMetadataUrl: string; hostUrl: string; webDomain: string };
  stripe?: { merchantId: string; publishableKey: string };
  screeb?: { androidChannelId: string; iOSChannelId: string };
  amplitudeApiKey: string;
  environment?: Profile;
  /** Remote configuration until the first fetch. */
  remoteConfig: RemoteConfigTexts;
  legalUrls: {
    LEGAL_NOTICE: string;
    TERM_OF_CONTRACT: string;
    TERM_OF_SERVICE: string;
    PRIVACY: string;
  };
  urlCredentials: { username: string; password: string };
  support: { helpCenterUrl: string; email: string };
  androidWalletUrl: string;
  delightedUrl: string;
};

const withoutScheme = (url: string) => url.replace(/^https?:\/\//, '');

/** Falls back to the sandbox for every URL that the deployment doesn't set. */
function createBase(settings: Settings): Config {
  const { sandboxUrl } = settings;
  const webSite = settings.webSiteUrl ?? sandboxUrl;
  const helpCenterUrl = settings.helpCenterUrl ?? `${sandboxUrl}/hc/fr`;
  const linkScheme = linkSchemes[settings.profile];
  // The sandbox also acts as the bank, under the same domain.
  const sandboxPaymentEnd = `${sandboxUrl}/payment`;
  const endpoint = settings.gatewayUrl ?? `${sandboxUrl}/gateway/graphql`;

  return {
    endpoint,
    notificationApiUrl: settings.notificationApiUrl ?? endpoint,
    appStoreUrl: settings.appStoreUrl ?? `${sandboxUrl}/store/ios`,
    googlePlayUrl: settings.googlePlayUrl ?? `${sandboxUrl}/store/android`,
    deepLinkSchema: linkScheme ? `${linkScheme}://` : undefined,
    auth: {
      url: settings.identityUrl ?? `${sandboxUrl}/identity`,
      clientId: settings.identityClientId ?? 'duvi-zedo-zer',
      redirectUrl: settings.identityRedirectUrl,
      additionalHeaders: { Referer: settings.mobileWebUrl ?? sandboxUrl },
      prompt: settings.identityPrompt,
    },
    payment: {
      tokenizerUrl: settings.tokenizerUrl ?? `${sandboxUrl}/tokenizer`,
      cardMetadataUrl: settings.cardMetadataUrl ?? `${sandboxUrl}/tokenizer`,
      hostUrl: settings.mobileWebUrl ?? sandboxUrl,
      webDomain: settings.webDomain ?? withoutScheme(settings.mobileWebUrl ?? sandboxPaymentEnd),
    },
    amplitudeApiKey: settings.amplitudeApiKey ?? '',
    remoteConfig: baseDefaults(
      settings.topUpFaqUrl ??
        `${helpCenterUrl}/sections/17046533421330-Le-compl%C3%A9ment-bancaire`,
    ),
    legalUrls: {
      LEGAL_NOTICE: `${webSite}/mentions-legales`,
      TERM_OF_CONTRACT: `${webSite}/conditions-generales-contractuelles`,
      TERM_OF_SERVICE: `${webSite}/conditions-generales-dutilisation`,
      PRIVACY: `${webSite}/politique-de-protection-de-la-vie-privee`,
    },
    urlCredentials: {
      username: settings.webSiteUsername ?? '',
      password: settings.webSitePassword ?? '',
    },
    support: { helpCenterUrl, email: settings.supportEmail ?? 'support@tivra.example' },
    androidWalletUrl: settings.androidWalletUrl ?? 'https://wallet.google.com',
    delightedUrl: settings.customerSurveyUrl ?? `${sandboxUrl}/v1`,
  };
}

export function createConfig(settings: Settings, os: System['os']): Config {
  const base = createBase(settings);
  const stripe = {
    merchantId: settings.stripeMerchantId ?? '',
    publishableKey: settings.stripePublishableKey ?? '',
  };
  const screeb = {
    androidChannelId: settings.screebAndroidChannelId ?? '',
    iOSChannelId: settings.screebIosChannelId ?? '',
  };

  switch (settings.profile) {
    case 'prod':
      return {
        ...base,
        stripe,
        screeb,
        environment: 'prod',
        remoteConfig: { ...base.remoteConfig, ...publishedDefaults },
      };
    case 'demo':
      return {
        ...base,
        stripe,
        screeb,
        environment: 'demo',
      };
    case 'qa':
      return {
        ...base,
        // The phone's own wallet is not offered in QA.
        stripe: { ...stripe, merchantId: '' },
        screeb,
        environment: 'qa',
        remoteConfig: { ...base.remoteConfig, ...publishedDefaults, ...topUpDefaults },
      };
    case 'local':
      return {
        ...base,
        stripe,
        screeb,
        environment: 'local',
        remoteConfig: { ...base.remoteConfig, ...publishedDefaults, ...topUpDefaults },
      };
    case 'localhost':
      return { ...base, screeb };
    case 'e2e':
      return {
        ...base,
        endpoint: `http://${os === 'android' ? '10.0.2.2' : 'localhost'}:8089/graphql`,
        notificationApiUrl: 'notificationApiUrl',
        appStoreUrl: 'appStoreUrl',
        googlePlayUrl: 'googlePlayUrl',
        auth: {
          url: 'authUrl',
          clientId: 'clientId',
          redirectUrl: 'redirectUrl',
          additionalHeaders: { Referer: settings.mobileWebUrl ?? settings.sandboxUrl },
        },
        environment: 'e2e',
      };
  }
}
