export const profiles = ['prod', 'demo', 'qa', 'local', 'localhost', 'e2e'] as const;
export type Profile = (typeof profiles)[number];

/** The settings of a deployment. docs/settings.md names the variable behind each entry. */
export type DeploymentSettings = {
  profile: Profile;
  gatewayUrl?: string;
  notificationApiUrl?: string;
  identityUrl?: string;
  identityClientId?: string;
  identityRedirectUrl?: string;
  identityPrompt?: string;
  mobileWebUrl?: string;
  webSiteUrl?: string;
  /** Where bank cards are turned into tokens. */
  tokenizerUrl?: string;
  /** Where the schemes of a bank card are looked up by its first digits. */
  cardMetadataUrl?: string;
  /** The domain that the product's sites have in common. */
  webDomain?: string;
  /** The origins whose links open the app, separated by commas. */
  webLinkOrigins?: string;
  webSiteUsername?: string;
  webSitePassword?: string;
  appStoreUrl?: string;
  googlePlayUrl?: string;
  helpCenterUrl?: string;
  topUpFaqUrl?: string;
  /** The page of Android's own wallet. */
  androidWalletUrl?: string;
  supportEmail?: string;
  customerSurveyUrl?: string;
  stripeMerchantId?: string;
  stripePublishableKey?: string;
  screebAndroidChannelId?: string;
  screebIosChannelId?: string;
  amplitudeApiKey?: string;
  /** The third-party services in the build (app.services.json), separated by commas. */
  connectedServices?: string;
};

export type Settings = DeploymentSettings & {
  /** The URL of the sandbox, which replaces every service without a setting. */
  sandboxUrl: string;
  /** The URL to which the identity provider redirects the user. */
  identityRedirectUrl: string;
};
