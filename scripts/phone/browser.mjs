import { signInAt } from './signInAt.mjs';

/** `BrowserPage` of modules/phone-system. */
export const createBrowserPage = ({ pages, window }) => ({
  close: async () => void (window.page = undefined),
  showAgain: async () => Boolean(window.page && pages.push(window.page)),
});

/**
 * The in-app browser, in which `person` signs in. `pages` collects the other pages, and the sign-in
 * page too if there is no `person`.
 */
export function createBrowser({ isIphone, emit, person, pages, window }) {
  const returnToApp = () => emit('appStateDidChange', { app_state: 'active' });

  async function show(url) {
    // Android shows one page at a time: if the user left it through the app's icon, it is still open and
    // shows again in place of the next one.
    if (!isIphone) window.page ??= url;
    pages.push(window.page ?? url);
    return returnToApp();
  }

  let signInCount = 0;
  async function signIn(url) {
    signInCount += 1;
    // The second time, the user gets a code from another app, and passes through this one.
    if (signInCount > 1) returnToApp();
    emit('url', { url: await signInAt(url, person) });
    returnToApp();
  }

  return {
    // iOS resolves with the redirect; Android delivers it to the app like any other link.
    openAuthSessionAsync: async (url) => ({ type: 'success', url: await signInAt(url, person) }),
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['com.android.chrome'] }),
    openBrowserAsync: async (url) => {
      const isSignIn = person && new URL(url).searchParams.has('redirect_uri');
      setTimeout(() => void (isSignIn ? signIn(url) : show(url)));
      return { type: isIphone ? 'cancel' : 'opened' };
    },
  };
}
