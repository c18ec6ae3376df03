/** The phone that the app runs on. */
export type System = {
  os: 'ios' | 'android';
  /** The operating system's own name: "iOS" or "Android". */
  name: string;
  osVersion: string;
  brand: string;
  appVersion: string;
  /** Stays the same for this app on this phone. */
  uniqueId: string;
};
