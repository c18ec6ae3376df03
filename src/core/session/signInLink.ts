import { makeVar } from '@apollo/client';

import { withTimeout } from '../withTimeout';

export type SignInParameters = Record<string, string | undefined>;

/** The parameters of a link (an invitation or a password reset), until a sign-in has used them. */
export const signInLinkVar = makeVar<SignInParameters | null>(null);

/**
 * Call this when the page that was opened with these parameters has closed, so that the next
 * sign-in doesn't reuse them. If the same link has been opened again meanwhile, it is kept for
 * a retry, unless the page has redirected back to the app.
 */
export function clearSignInLink(parameters: SignInParameters, hasRedirected: boolean) {
  const link = signInLinkVar();
  const isSame = hasRedirected && JSON.stringify(link) === JSON.stringify(parameters);
  if (link === parameters || isSame) signInLinkVar(null);
}

let markRead = () => undefined as void;
const initialLinkRead = new Promise<void>((resolve) => (markRead = resolve));

/** Call this once it is known which link has started the app, if any. */
export const markInitialLinkRead = () => markRead();

/** How long a sign-in waits for the first link. */
const TIMEOUT = 1000;

/** Waits until the link that started the app is known: the user may press the button earlier. */
export async function waitForSignInLink(): Promise<SignInParameters | null> {
  await withTimeout(initialLinkRead, TIMEOUT, undefined);
  return signInLinkVar();
}
