const PDF = '%PDF';
/** Android's web view drops longer HTML strings. */
const LONGEST_TEXT = 20 * 1024 * 1024;

/**
 * What a web view shows for its source. iOS treats every URL without a host as a file, and crashes the
 * app if it isn't one; Android shows no PDFs, and files only with `allowFileAccess`.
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

/** What the page in the open web view does. `follow` resolves to whether the app allows it. */
export function createPageLinks({ isIphone, screen, call, toApp }) {
  let answer;
  const tell = (type, event) => screen.tell(screen.findWebView().handle, type, event);

  const ask = (url, isTopFrame) =>
    new Promise((resolve) => {
      answer = resolve;
      const request = { url, lockIdentifier: 1 };
      if (isIphone) return tell('topShouldStartLoadWithRequest', { ...request, isTopFrame });
      const { messagingModuleName } = screen.findWebView().props;
      const event = toApp({ nativeEvent: request, messagingModuleName });
      return call('RNCWebViewMessagingModule').onShouldStartLoadWithRequest(event);
    });

  async function follow(url, { isTopFrame = true, isPressed = false } = {}) {
    if (isPressed) await screen.press(screen.findWebView().props.newSource.uri);
    // `scripts/patch.mjs` keeps Android's frames from asking on their own.
    return isIphone || isTopFrame || isPressed ? ask(url, isTopFrame) : true;
  }

  return {
    module: { shouldStartLoadWithLockIdentifier: (isAllowed) => answer(isAllowed) },
    actions: {
      follow,
      /** Submits a form, for which Android asks no permission. The server refuses it. */
      sendForm: async (url) => {
        tell('topLoadingFinish', { url: screen.findWebView().props.newSource.uri });
        if (isIphone && !(await follow(url))) return;
        tell('topHttpError', { url, statusCode: 422 });
        tell('topLoadingStart', { url });
      },
      openTab: (targetUrl) => tell('topOpenWindow', { targetUrl }),
      /** The system reclaims the page's memory. */
      endPage: () => tell(isIphone ? 'topContentProcessDidTerminate' : 'topRenderProcessGone', {}),
    },
  };
}
