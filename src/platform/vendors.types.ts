export type EventProperties = Record<string, unknown>;

/** Usage analytics, in the vendor's European data centre. */
export type ProductAnalytics = {
  init: (apiKey: string) => Promise<void>;
  track: (name: string, properties?: EventProperties, options?: EventProperties) => void;
  setUserId: (userId: string) => void;
  setDeviceId: (deviceId: string) => void;
  identify: (userProperties: EventProperties) => void;
  /** Forgets the user. */
  reset: () => void;
};

export type AppAnalytics = {
  logEvent: (name: string, properties?: EventProperties) => Promise<void>;
  logScreen: (name: string) => Promise<void>;
};

/** In-app surveys. */
export type Survey = {
  start: (channelIds: { android: string; ios: string }, userId: string) => void;
  track: (name: string, properties?: EventProperties) => void;
  logScreen: (name: string) => Promise<void>;
  close: () => void;
};

/** Push notifications and in-app messages. */
export type CustomerEngagement = {
  requestPushPermission: () => void;
  changeUser: (userId: string) => void;
  logEvent: (name: string, properties?: EventProperties) => void;
};

export type CrashReporter = {
  /** Crashes are only reported from then on. */
  start: () => void;
  /** Attached to the next error. */
  log: (message: string) => void;
  recordError: (error: unknown, name: string) => void;
  /** Crashes the app, to test the crash reports. */
  crash: () => void;
};

export type VendorName = 'amplitude' | 'braze' | 'crashlytics' | 'firebase' | 'screeb';
