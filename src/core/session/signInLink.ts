import { makeVar } from '@apollo/client';

import { withTimeLimit } from '../withTimeLimit';

export type SignInParameters = Record<string, string | undefined>;

/** An invitation or a new password that a link has brought, until a sign-in has made use of it. */
export const signInLinkVar = makeVar<SignInParameters | null>(null);

/**
 * The page that was opened with these has ended: the next sign-in does without them. A link that was
 * opened once more meanwhile gets a page of its own, unless the first has answered.
 */
export function endSignInLink(parameters: SignInParameters, isAnswered: boolean) {
  const link = signInLinkVar();
  const isSame = isAnswered && JSON.stringify(link) === JSON.stringify(parameters);
  if (link === parameters || isSame) signInLinkVar(null);
}

let markRead = () => undefined as void;
const isFirstLinkRead = new Promise<void>((resolve) => (markRead = resolve));

/** The link that started the app has been read, whatever it was. */
export const markFirstLinkRead = () => markRead();

/** Nobody waits longer for a phone that does not tell. */
const TIME_LIMIT = 1000;

/** People press the welcome screen's button before the app knows what has started it. */
export async function readSignInLink(): Promise<SignInParameters | null> {
  await withTimeLimit(isFirstLinkRead, TIME_LIMIT, undefined);
  return signInLinkVar();
}
