import type { AuthRequest } from 'expo-auth-session';
import { openAuthSessionAsync } from 'expo-web-browser';

import { incomingLinks } from '@/platform/incomingLinks';
import { secureStore } from '@/platform/secureStore';
import { signInBrowser } from '@/platform/signInBrowser';

type PageParameters = Record<string, string | undefined>;

export type PageRequest = {
  redirectUrl: string;
  /** Undefined values are left out. */
  additionalParameters: PageParameters;
  /**
   * Called when the page has redirected to the app, or the user has left it. On Android, a page
   * that was left stays open: when it finally ends, this is called a second time.
   */
  onPageEnd?: (hasRedirected: boolean) => void;
};

/** Without these, the app can't exchange the code in a redirect for tokens. */
type Secrets = { state: string; codeVerifier?: string };

/** The link by which the page returns to the app. */
export type SignInRedirect = Secrets & { link: string };

type Page = { parameters: PageParameters; isLeftOpen: boolean; end: () => void };

/** The latest page, as long as it may redirect. */
let currentPage: Page | undefined;

const SECRETS_KEY = '@TIVRA_OPENIDCONNECT_PAGE';
const deleteSecrets = () => secureStore.remove(SECRETS_KEY).catch(() => undefined);

/** Android may kill the app while the page is open, and restart it with the redirect. */
async function storeSecrets({ state, codeVerifier }: Secrets) {
  if (!signInBrowser.mayRedirectLater) return;
  const text = JSON.stringify({ state, codeVerifier } satisfies Secrets);
  await secureStore.set(SECRETS_KEY, text).catch(() => undefined);
}

function close() {
  // An earlier run of the app may have left one open, too.
  signInBrowser.close();
  currentPage?.end();
}

function waitForLink(isExpected: (link: string) => unknown, pageEnd: Promise<undefined>) {
  let unsubscribe = () => undefined as void;
  const link = new Promise<string>((resolve) => {
    unsubscribe = incomingLinks.subscribe((url) => void (isExpected(url) && resolve(url)));
  });
  return Promise.race([link, pageEnd]).finally(unsubscribe);
}

/** Whether a new sign-in can continue on the page that was opened for an earlier one. */
const canContinue = (parameters: PageParameters, earlier: PageParameters) =>
  parameters.login === earlier.login &&
  ['invitation', 'reset-password'].every(
    (name) => !parameters[name] || parameters[name] === earlier[name],
  );

/** The identity provider's page in the in-app browser. There is only one: a new one replaces it. */
export const signInPage = {
  /** Resolves to the link that returns to the app; undefined if the page ends without one. */
  show: async (
    authorization: AuthRequest,
    { url, browserPackage }: { url: string; browserPackage?: string },
    { redirectUrl, additionalParameters, onPageEnd }: PageRequest,
  ): Promise<string | undefined> => {
    close();
    const page: Page = {
      parameters: additionalParameters,
      isLeftOpen: false,
      end: () => undefined,
    };
    // The browser doesn't report a page that the app itself has closed.
    const pageEnd = new Promise<undefined>((resolve) => {
      page.end = () => resolve(undefined);
    });
    currentPage = page;
    void storeSecrets(authorization);
    const isOwnRedirect = (link = '') => {
      const result = link.startsWith(redirectUrl) && authorization.parseReturnUrl(link);
      return result && 'params' in result && result.params.state === authorization.state;
    };
    try {
      const browser = openAuthSessionAsync(url, redirectUrl, { browserPackage });
      const redirect = browser.then((result) =>
        result.type === 'success' ? result.url : undefined,
      );
      let link = await Promise.race([redirect, pageEnd]);
      if (signInBrowser.mayRedirectLater && !isOwnRedirect(link)) {
        page.isLeftOpen = true;
        onPageEnd?.(false);
        link = await waitForLink(isOwnRedirect, pageEnd);
      }
      onPageEnd?.(link !== undefined);
      return link;
    } finally {
      if (currentPage === page) {
        currentPage = undefined;
        void deleteSecrets();
      }
    }
  },

  /**
   * Lets the user continue where they were, for example after looking up a code in another app.
   * False if no page was left open.
   */
  showAgain: async ({ additionalParameters }: PageRequest): Promise<boolean> =>
    currentPage?.isLeftOpen === true &&
    canContinue(additionalParameters, currentPage.parameters) &&
    (await signInBrowser.showAgain()),

  /** False once the user has left the page: then they may open another one. */
  isOpen: () => currentPage?.isLeftOpen === false,

  close,

  /** The redirect with which Android has restarted the app, unless it has already been used. */
  findRedirect: async (redirectUrl: string): Promise<SignInRedirect | undefined> => {
    const link = await incomingLinks.getInitial();
    if (!link?.startsWith(redirectUrl)) return undefined;
    const secrets: Secrets = JSON.parse((await secureStore.get(SECRETS_KEY)) ?? '{}');
    await deleteSecrets();
    return secrets.state && link.includes(secrets.state) ? { ...secrets, link } : undefined;
  },
};
