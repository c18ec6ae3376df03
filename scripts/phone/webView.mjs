const PDF = '%PDF';
/** Android's web view drops longer HTML strings. */
const MAX_HTML_LENGTH = 20 * 1024 * 1024;

/**
 * What a web view shows for its source. iOS treats every URL without a host as a file, and crashes the
 * app if it isn't one; Android shows no PDFs, and files only with `allowFileAccess`.
 */
export const createWebView = ({ isIphone, files, killApp }) =>
  function show({ newSource: { html, uri }, allowFileAccess }) {
    if (html !== undefined) return isIphone || html.length <= MAX_HTML_LENGTH ? html : '';
    if (!URL.canParse(uri)) return '';
    const { host, protocol } = new URL(uri);
    if (host) return uri;
    if (isIphone && protocol !== 'file:') killApp(`"${uri.slice(0, 30)}…" is not a file URL`);
    const content = files.read(uri) ?? '';
    return isIphone || (allowFileAccess && !content.startsWith(PDF)) ? content : '';
  };

/** What the page in the open web view does. `follow` resolves to whether the app allows it. */
export function createPageLinks({ isIphone, screen, getCallableModule, toApp }) {
  let resolveRequest;
  const sendEvent = (type, event) => screen.sendEvent(screen.findWebView().handle, type, event);

  const requestLoad = (url, isTopFrame) =>
    new Promise((resolve) => {
      resolveRequest = resolve;
      const request = { url, lockIdentifier: 1 };
      if (isIphone) return sendEvent('topShouldStartLoadWithRequest', { ...request, isTopFrame });
      const { messagingModuleName } = screen.findWebView().props;
      const event = toApp({ nativeEvent: request, messagingModuleName });
      return getCallableModule('RNCWebViewMessagingModule').onShouldStartLoadWithRequest(event);
    });

  async function follow(url, { isTopFrame = true, isPressed = false } = {}) {
    if (isPressed) await screen.press(screen.findWebView().props.newSource.uri);
    // `scripts/patch.mjs` keeps Android's frames from asking on their own.
    return isIphone || isTopFrame || isPressed ? requestLoad(url, isTopFrame) : true;
  }

  return {
    module: { shouldStartLoadWithLockIdentifier: (isAllowed) => resolveRequest(isAllowed) },
    actions: {
      follow,
      /** Submits a form, for which Android doesn't ask the app. The server refuses it with 422. */
      sendForm: async (url) => {
        sendEvent('topLoadingFinish', { url: screen.findWebView().props.newSource.uri });
        if (isIphone && !(await follow(url))) return;
        sendEvent('topHttpError', { url, statusCode: 422 });
        sendEvent('topLoadingStart', { url });
      },
      openTab: (targetUrl) => sendEvent('topOpenWindow', { targetUrl }),
      /** The system reclaims the page's memory. */
      killPage: () =>
        sendEvent(isIphone ? 'topContentProcessDidTerminate' : 'topRenderProcessGone', {}),
    },
  };
}
