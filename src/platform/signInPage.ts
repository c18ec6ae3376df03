import type { AuthRequest } from 'expo-auth-session';
import { openAuthSessionAsync } from 'expo-web-browser';

import { incomingLinks } from '@/platform/incomingLinks';
import { secureStore } from '@/platform/secureStore';
import { signInBrowser } from '@/platform/signInBrowser';

export type PageRequest = {
  redirectUrl: string;
  /** Undefined values are left out. */
  additionalParameters: Record<string, string | undefined>;
  /**
   * Called when the page has ended, with or without an answer. On Android, it may still answer
   * after the user has left it: then this is called a second time.
   */
  onPageEnd?: (isAnswered: boolean) => void;
};

/** Needed to make use of the link with which the page returns to the app. */
type Secrets = { state: string; codeVerifier?: string };
export type Answer = Secrets & { link: string };

type Asked = PageRequest['additionalParameters'];
type Page = { asked: Asked; isLeft: boolean; end: () => void };

/** The latest page, as long as it may answer. */
let page: Page | undefined;

const SECRETS_KEY = '@TIVRA_OPENIDCONNECT_PAGE';
const forgetSecrets = () => secureStore.remove(SECRETS_KEY).catch(() => undefined);

/** Android may kill the app while the page is open, and restart it with the answer. */
async function keepSecrets({ state, codeVerifier }: Secrets) {
  if (!signInBrowser.mayAnswerLater) return;
  const text = JSON.stringify({ state, codeVerifier } satisfies Secrets);
  await secureStore.set(SECRETS_KEY, text).catch(() => undefined);
}

function close() {
  // An earlier run of the app may have left one open, too.
  signInBrowser.close();
  page?.end();
}

function waitForLink(isWanted: (link: string) => unknown, isEnded: Promise<undefined>) {
  let stop = () => undefined as void;
  const link = new Promise<string>((resolve) => {
    stop = incomingLinks.subscribe((url) => void (isWanted(url) && resolve(url)));
  });
  return Promise.race([link, isEnded]).finally(stop);
}

/** Whether a new sign-in can continue on the page that was opened for an earlier one. */
const isSame = (asked: Asked, before: Asked) =>
  asked.login === before.login &&
  ['invitation', 'reset-password'].every((name) => !asked[name] || asked[name] === before[name]);

/** The identity provider's page in the in-app browser. There is only one: a new one replaces it. */
export const signInPage = {
  /** Resolves to the link that returns to the app; undefined if the page ends without one. */
  show: async (
    authorization: AuthRequest,
    { url, browserPackage }: { url: string; browserPackage?: string },
    { redirectUrl, additionalParameters, onPageEnd }: PageRequest,
  ): Promise<string | undefined> => {
    close();
    const own: Page = { asked: additionalParameters, isLeft: false, end: () => undefined };
    // The browser doesn't report a page that the app itself has closed.
    const isEnded = new Promise<undefined>((resolve) => {
      own.end = () => resolve(undefined);
    });
    page = own;
    void keepSecrets(authorization);
    const isOwnAnswer = (link = '') => {
      const answer = link.startsWith(redirectUrl) && authorization.parseReturnUrl(link);
      return answer && 'params' in answer && answer.params.state === authorization.state;
    };
    try {
      const browser = openAuthSessionAsync(url, redirectUrl, { browserPackage });
      const end = browser.then((result) => (result.type === 'success' ? result.url : undefined));
      let answer = await Promise.race([end, isEnded]);
      if (signInBrowser.mayAnswerLater && !isOwnAnswer(answer)) {
        own.isLeft = true;
        onPageEnd?.(false);
        answer = await waitForLink(isOwnAnswer, isEnded);
      }
      onPageEnd?.(answer !== undefined);
      return answer;
    } finally {
      if (page === own) {
        page = undefined;
        void forgetSecrets();
      }
    }
  },

  /**
   * Lets the user continue where they were, for example after looking up a code in another app.
   * False if no page was left open.
   */
  showAgain: async ({ additionalParameters }: PageRequest): Promise<boolean> =>
    page?.isLeft === true &&
    isSame(additionalParameters, page.asked) &&
    (await signInBrowser.showAgain()),

  /** False once the user has left the page: then they may open another one. */
  isOpen: () => page?.isLeft === false,

  close,

  /** The answer with which Android has restarted the app, unless it has already been used. */
  findAnswer: async (redirectUrl: string): Promise<Answer | undefined> => {
    const link = await incomingLinks.getInitial();
    if (!link?.startsWith(redirectUrl)) return undefined;
    const secrets: Secrets = JSON.parse((await secureStore.get(SECRETS_KEY)) ?? '{}');
    await forgetSecrets();
    return secrets.state && link.includes(secrets.state) ? { ...secrets, link } : undefined;
  },
};
