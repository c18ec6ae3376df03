export type BrowserColors = { bar: string; secondaryBar: string; controls: string };

export type Links = {
  /** Hands an address to the system, which opens it in the app that it belongs to. */
  open: (url: string) => Promise<void>;
  canOpen: (url: string) => Promise<boolean>;
  /**
   * For an address that is still to be asked for. Call it at the press: a browser opens a tab only
   * then. What it gives takes the address later, or closes the tab when there is none.
   */
  openLater: () => { open: (url: string) => Promise<void>; cancel: () => void };
  /** This app's page in the phone's settings, where permissions are given. */
  openAppSettings: () => Promise<void>;
  /** Whether pages can be shown in a browser over the app. */
  hasInAppBrowser: () => Promise<boolean>;
  /** Shows a page in a browser over the app, and settles when the user has closed it. */
  browse: (url: string, colors: BrowserColors) => Promise<void>;
};
