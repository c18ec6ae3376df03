export type BrowserColors = { bar: string; secondaryBar: string; controls: string };

export type Links = {
  /** Lets the system open a URL in the app that it belongs to. */
  open: (url: string) => Promise<void>;
  canOpen: (url: string) => Promise<boolean>;
  /**
   * For a URL that has to be fetched first. Call this directly in the press handler, the only place
   * where browsers allow a new tab. Then pass the URL to `open`, or call `cancel` if there is none.
   */
  openLater: () => { open: (url: string) => Promise<void>; cancel: () => void };
  /** This app's page in the phone's settings, where permissions are given. */
  openAppSettings: () => Promise<void>;
  /** Whether there is an in-app browser. */
  hasInAppBrowser: () => Promise<boolean>;
  /** Shows a page in the in-app browser. Resolves when the user has closed it. */
  browse: (url: string, colors: BrowserColors) => Promise<void>;
};
