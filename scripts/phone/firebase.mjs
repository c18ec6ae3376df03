const app = { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } };

const isValue = (value) => ['string', 'number', 'boolean'].includes(typeof value);

/** The native side of Firebase: forwards everything to the sandbox, as builds without it do. */
export function createFirebase({ sandboxUrl, isIphone }) {
  let hasAppleToken = false;
  let tokenNumber = 1;
  const readToken = () => `firebase-${tokenNumber}`;
  /** The next `readToken` returns a new one. */
  const deleteToken = async () => void (tokenNumber += 1);

  function record(service, kind, name, properties) {
    const events = [{ service, kind, name, properties }];
    void fetch(`${sandboxUrl}/analytics`, { method: 'POST', body: JSON.stringify({ events }) });
  }

  const succeed = async () => ({ result: true, constants: { values: {} } });
  return {
    modules: {
      NativeRNFBTurboApp: {
        constants: { NATIVE_FIREBASE_APPS: [app] },
        addListener: () => {},
        eventsAddListener: () => {},
        eventsNotifyReady: () => {},
      },
      NativeRNFBTurboAnalytics: {
        logEvent: async (name, values) => {
          const supported = Object.entries(values).filter(([, value]) => isValue(value));
          record('firebase', 'event', name, Object.fromEntries(supported));
        },
      },
      NativeRNFBTurboConfig: {
        activate: succeed,
        fetchAndActivate: succeed,
        onConfigUpdated: () => {},
        setConfigSettings: succeed,
        setDefaults: succeed,
      },
      NativeRNFBTurboCrashlytics: {
        constants: { isCrashlyticsCollectionEnabled: true },
        recordErrorPromise: async ({ message, frames }) =>
          record('crashlytics', 'error', frames[0].file, { message: `Error: ${message}` }),
      },
      NativeRNFBTurboMessaging: {
        constants: { isRegisteredForRemoteNotifications: true },
        getToken: async () => {
          if (!hasAppleToken) throw new Error('No APNS token specified before fetching FCM Token');
          return readToken();
        },
        deleteToken,
      },
    },
    /** iOS gets its APNs token anew in each run of the app, on request at the latest. */
    getSystemToken: async () => {
      hasAppleToken = isIphone;
      return isIphone ? 'apple' : readToken();
    },
    deleteToken,
  };
}
