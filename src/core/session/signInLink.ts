import { makeVar } from '@apollo/client';

import { withTimeLimit } from '../withTimeLimit';

export type SignInParameters = Record<string, string | undefined>;

/** An invitation or a new password that a link has brought, until a sign-in has made use of it. */
export const signInLinkVar = makeVar<SignInParameters | null>(null);

/**
 * Call this when the page that was opened with these parameters has ended: the next sign-in does without
 * them. Where the same link has been opened again meanwhile, it stays for another try, unless the page has
 * answered.
 */
export function endSignInLink(parameters: SignInParameters, isAnswered: boolean) {
  const link = signInLinkVar();
  const isSame = isAnswered && JSON.stringify(link) === JSON.stringify(parameters);
  if (link === parameters || isSame) signInLinkVar(null);
}

let markRead = () => undefined as void;
const isFirstLinkRead = new Promise<void>((resolve) => (markRead = resolve));

/** Call this once it is known which link has started the app, if any. */
export const markFirstLinkRead = () => markRead();

/** How long a sign-in waits for that. */
const TIME_LIMIT = 1000;

/** Waits until it is known which link has started the app: people may press the button before. */
export async function readSignInLink(): Promise<SignInParameters | null> {
  await withTimeLimit(isFirstLinkRead, TIME_LIMIT, undefined);
  return signInLinkVar();
}
