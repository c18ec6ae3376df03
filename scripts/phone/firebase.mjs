const app = { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } };

const isValue = (value) => ['string', 'number', 'boolean'].includes(typeof value);

/** The native side of Firebase: forwards everything to the sandbox, as builds without it do. */
export function createFirebase({ sandboxUrl, isIphone }) {
  let hasAppleToken = false;
  let tokens = 1;
  const readToken = () => `firebase-${tokens}`;
  /** The next `readToken` returns a new one. */
  const deleteToken = async () => void (tokens += 1);

  function record(service, kind, name, properties) {
    const events = [{ service, kind, name, properties }];
    void fetch(`${sandboxUrl}/analytics`, { method: 'POST', body: JSON.stringify({ events }) });
  }

  const answer = async () => ({ result: true, constants: { values: {} } });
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
          const kept = Object.entries(values).filter(([, value]) => isValue(value));
          record('firebase', 'event', name, Object.fromEntries(kept));
        },
      },
      NativeRNFBTurboConfig: {
        activate: answer,
        fetchAndActivate: answer,
        onConfigUpdated: () => {},
        setConfigSettings: answer,
        setDefaults: answer,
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
