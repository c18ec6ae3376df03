import type { AuthRequest } from 'expo-auth-session';
import { openAuthSessionAsync } from 'expo-web-browser';

import { incomingLinks } from '@/platform/incomingLinks';
import { secureStore } from '@/platform/secureStore';
import { signInBrowser } from '@/platform/signInBrowser';

export type PageRequest = {
  redirectUrl: string;
  /** Absent values are left out. */
  additionalParameters: Record<string, string | undefined>;
  /**
   * The page that was opened has ended, with an answer or without. Android's may still answer after
   * the user has left it: then this is told a second time.
   */
  onPageEnd?: (isAnswered: boolean) => void;
};

/** Without these, the link that leads back from the page is worth nothing. */
type Secrets = { state: string; codeVerifier?: string };
export type Answer = Secrets & { link: string };

type Asked = PageRequest['additionalParameters'];
type Page = { asked: Asked; isLeft: boolean; end: () => void };

/** The page that was opened last, for as long as it may answer. */
let page: Page | undefined;

const SECRETS_KEY = '@TIVRA_OPENIDCONNECT_PAGE';
const forgetSecrets = () => secureStore.remove(SECRETS_KEY).catch(() => undefined);

/** Android may end the app while the page is open, and starts it anew with the answer. */
async function keepSecrets({ state, codeVerifier }: Secrets) {
  if (!signInBrowser.mayAnswerLater) return;
  const text = JSON.stringify({ state, codeVerifier } satisfies Secrets);
  await secureStore.set(SECRETS_KEY, text).catch(() => undefined);
}

function close() {
  // An earlier start of the app may have left one too.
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

/** Whether somebody who asks for this may mean the page that was opened for that. */
const isSame = (asked: Asked, before: Asked) =>
  asked.login === before.login &&
  ['invitation', 'reset-password'].every((name) => !asked[name] || asked[name] === before[name]);

/** The identity provider's page, in a browser over the app. There is one: the newest replaces the last. */
export const signInPage = {
  /** Gives the link with which the page leads back; nothing when it ends without. */
  show: async (
    authorization: AuthRequest,
    { url, browserPackage }: { url: string; browserPackage?: string },
    { redirectUrl, additionalParameters, onPageEnd }: PageRequest,
  ): Promise<string | undefined> => {
    close();
    const own: Page = { asked: additionalParameters, isLeft: false, end: () => undefined };
    // A browser does not tell of a page that the app has closed itself.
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

  /** Whoever has looked up a code in another app goes on where they were. False when no page was left. */
  showAgain: async ({ additionalParameters }: PageRequest): Promise<boolean> =>
    page?.isLeft === true &&
    isSame(additionalParameters, page.asked) &&
    (await signInBrowser.showAgain()),

  /** Its user is on it: whoever has left it may open another. */
  isOpen: () => page?.isLeft === false,

  close,

  /** The answer with which Android has started the app anew, while nobody has made use of it. */
  findAnswer: async (redirectUrl: string): Promise<Answer | undefined> => {
    const link = await incomingLinks.getInitial();
    if (!link?.startsWith(redirectUrl)) return undefined;
    const secrets: Secrets = JSON.parse((await secureStore.get(SECRETS_KEY)) ?? '{}');
    await forgetSecrets();
    return secrets.state && link.includes(secrets.state) ? { ...secrets, link } : undefined;
  },
};
