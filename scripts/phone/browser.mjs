import { signInAt } from './signInAt.mjs';

/** Of modules/phone-system. */
export const createBrowserPage = ({ pages, window }) => ({
  close: async () => void (window.page = undefined),
  showAgain: async () => Boolean(window.page && pages.push(window.page)),
});

/**
 * The browser over the app, in which `person` signs in; `pages` gets whatever else it shows, and the
 * sign-in too where nobody is there to finish it.
 */
export function createBrowser({ isIphone, tell, person, pages, window }) {
  const comeBack = () => tell('appStateDidChange', { app_state: 'active' });

  async function show(url, browserPackage) {
    // Android gives a link of the app's own sites to the app, unless a browser is named.
    if (!isIphone && !browserPackage) return tell('url', { url });
    // It shows one page at a time: whoever comes back by the app's icon leaves it open, and sees it
    // again whatever is asked for.
    if (!isIphone) window.page ??= url;
    pages.push(window.page ?? url);
    return comeBack();
  }

  let signIns = 0;
  async function signIn(url) {
    signIns += 1;
    // The second time they look for a code in another app, and pass by this one on the way.
    if (signIns > 1) comeBack();
    tell('url', { url: await signInAt(url, person) });
    comeBack();
  }

  return {
    // An iPhone waits for the page that leads back, Android hands it to the app like any link.
    openAuthSessionAsync: async (url) => ({ type: 'success', url: await signInAt(url, person) }),
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['com.android.chrome'] }),
    openBrowserAsync: async (url, { browserPackage }) => {
      const isSignIn = person && new URL(url).searchParams.has('redirect_uri');
      setTimeout(() => void (isSignIn ? signIn(url) : show(url, browserPackage)));
      return { type: isIphone ? 'cancel' : 'opened' };
    },
  };
}
