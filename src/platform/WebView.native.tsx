import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

import { links } from '@/platform/links';
import { parseIntentUrl } from '@/platform/parseIntentUrl';
import type { WebViewProps } from '@/platform/WebView.types';

type Request = { url: string; isTopFrame?: boolean };

/** For this long after a press, a frame may open other apps, as in browsers. */
const PRESS_VALIDITY = 5000;

const isWebUrl = (url: string) => /^https?:/i.test(url);
/** URLs of content that belongs to the page itself. */
const isInternalUrl = (url: string) => /^((about|blob|data):|$)/i.test(url);

/** Opens another app, such as the bank's, in which the user confirms a payment. */
async function openOutside(url: string) {
  try {
    const { target, fallback } = parseIntentUrl(url);
    await links.open(target).catch((error) => {
      if (!fallback) throw error;
      return links.open(fallback);
    });
  } catch (error) {
    console.warn('No app can open the link: ', error);
  }
}

/** Shows a page of another site inside a screen of the app. */
export function WebView({ url, shouldOpen, credentials, onLoad, onError, onKilled }: WebViewProps) {
  const pressedAt = useRef(0);
  const hasLoaded = useRef(false);
  const isFinished = useRef(false);

  /** Once `shouldOpen` has returned false, it isn't called again. */
  function mayShow(targetUrl: string, isMainFrame = true) {
    if (isWebUrl(targetUrl)) isFinished.current ||= !shouldOpen(targetUrl, isMainFrame);
    return !isFinished.current;
  }

  // Android calls this for whole pages and for links pressed inside a frame, without telling which:
  // there, `isTopFrame` is undefined.
  function mayLoad({ url: targetUrl, isTopFrame = true }: Request) {
    if (isWebUrl(targetUrl)) return mayShow(targetUrl, isTopFrame);
    // A frame may only open apps after a press: hidden ones try to do so on their own.
    const isPressed = Date.now() - pressedAt.current < PRESS_VALIDITY;
    if (isInternalUrl(targetUrl) || (!isTopFrame && !isPressed)) return true;
    void openOutside(targetUrl);
    return false;
  }

  function handleError({ nativeEvent }: { nativeEvent: Request & { statusCode?: number } }) {
    const { url: targetUrl, statusCode = 500 } = nativeEvent;
    // A page that responds with 4xx to the user's input, such as a wrong code, explains it itself.
    const isInputRefused = hasLoaded.current && statusCode < 500;
    if (mayShow(targetUrl) && !isInputRefused) onError();
  }

  function handleLoad() {
    hasLoaded.current = true;
    onLoad();
  }

  return (
    <PhoneWebView
      source={{ uri: url }}
      style={styles.page}
      basicAuthCredential={credentials}
      // Allow all schemes: for others, the library first asks the system whether an app can open
      // them, and trusts a wrong "no".
      originWhitelist={['*']}
      // Pages get neither camera nor microphone. On Android, scripts/patch.mjs ensures that.
      mediaCapturePermissionGrantType="deny"
      onTouchStart={() => {
        pressedAt.current = Date.now();
      }}
      onShouldStartLoadWithRequest={mayLoad}
      // A new tab would replace this page on iPhones, and not open at all on Android.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        const isAllowed = mayLoad({ url: targetUrl, isTopFrame: false });
        if (isAllowed && isWebUrl(targetUrl)) void openOutside(targetUrl);
      }}
      // Android doesn't ask before it submits a form, such as the bank's that leads back to us.
      // Such a page is checked when it starts to load, or fails.
      onLoadStart={({ nativeEvent }) => void mayShow(nativeEvent.url)}
      onLoad={handleLoad}
      onError={handleError}
      onHttpError={handleError}
      // The system has killed the page for lack of memory, perhaps while the user was confirming in
      // another app.
      onContentProcessDidTerminate={onKilled ?? onError}
      onRenderProcessGone={onKilled ?? onError}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
