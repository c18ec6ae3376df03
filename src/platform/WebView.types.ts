export type WebViewProps = {
  url: string;
  /**
   * Decides whether the page may go to an address. After the first "no", nothing more is reported. In a
   * browser, and after a form on Android, the page is already there when this is called.
   */
  mayOpen: (address: string, isWholePage: boolean) => boolean;
  /** Sent to every site that asks for a name and a password, so give them only for pages of ours. */
  credentials?: { username: string; password: string };
  onLoad: () => void;
  onError: () => void;
  /** The phone has ended the page. Without this function, `onError` is called. */
  onEnded?: () => void;
};
