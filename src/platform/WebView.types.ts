export type WebViewProps = {
  url: string;
  /**
   * Decides whether the page may go to a URL. After the first `false`, nothing more is reported. In
   * browsers, and after a form on Android, the page is already loading when this is called.
   */
  shouldOpen: (url: string, isMainFrame: boolean) => boolean;
  /** Sent to every site that asks for credentials, so only pass them for our own pages. */
  credentials?: { username: string; password: string };
  onLoad: () => void;
  onError: () => void;
  /** The system has killed the page. Defaults to `onError`. */
  onKilled?: () => void;
};
