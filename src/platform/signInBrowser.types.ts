/** The browsers in which Android can show a sign-in page over the app. */
export type CustomTabBrowser = 'chromeCustomTab' | 'samsungCustomTab' | 'firefoxCustomTab';

export type SignInBrowser = {
  /** A description of the phone's browsers, for crash reports. */
  describe: () => Promise<string>;
  /** The browser for the page: undefined if any will do, null if no allowed one is installed. */
  choose: (allowed?: readonly CustomTabBrowser[]) => Promise<string | null | undefined>;
  /** Closes the page that is open, or was left open. */
  close: () => void;
  /** Shows a page again that was left open; false if it no longer exists. */
  showAgain: () => Promise<boolean>;
  /** Whether a page stays open when the user returns to the app, and can still be completed. */
  mayRedirectLater: boolean;
};
