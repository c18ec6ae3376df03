const PDF = '%PDF';
/** Android's drops a text that it is given if it is longer. */
const LONGEST_TEXT = 20 * 1024 * 1024;

/**
 * What a web view shows of its source. An iPhone's takes every address without a host for a file, and
 * ends the app when it is none; Android's shows no PDFs, and files only where it may.
 */
export const createWebView = ({ isIphone, files, endApp }) =>
  function show({ newSource: { html, uri }, allowFileAccess }) {
    if (html !== undefined) return isIphone || html.length <= LONGEST_TEXT ? html : '';
    if (!URL.canParse(uri)) return '';
    const { host, protocol } = new URL(uri);
    if (host) return uri;
    if (isIphone && protocol !== 'file:') endApp(`"${uri.slice(0, 30)}…" is not a file URL`);
    const content = files.read(uri) ?? '';
    return isIphone || (allowFileAccess && !content.startsWith(PDF)) ? content : '';
  };

/** Has a page in the open web view lead somewhere, and gives whether the app lets it go there. */
export function createPageLinks({ isIphone, screen, call, toApp }) {
  let answer;
  return {
    module: { shouldStartLoadWithLockIdentifier: (isAllowed) => answer(isAllowed) },
    follow: (url, { isTopFrame = true } = {}) =>
      new Promise((resolve) => {
        answer = resolve;
        const { handle, props } = screen.findWebView();
        const request = { url, lockIdentifier: 1 };
        if (isIphone) {
          screen.tell(handle, 'topShouldStartLoadWithRequest', { ...request, isTopFrame });
        } else if (isTopFrame) {
          const { messagingModuleName } = props;
          const event = toApp({ nativeEvent: request, messagingModuleName });
          call('RNCWebViewMessagingModule').onShouldStartLoadWithRequest(event);
        } else {
          // `scripts/patch.mjs` keeps frames from being asked about.
          resolve(true);
        }
      }),
  };
}
