/** Texts that can be changed remotely while the app runs. */
export type RemoteConfigService = {
  setDefaults: (texts: Record<string, string>) => Promise<void>;
  /** Within this time after a fetch, the next one returns the cached texts. */
  setMinimumFetchInterval: (milliseconds: number) => Promise<void>;
  /** Fetches the texts and puts them to use. True if they differ from the previous ones. */
  fetchAndActivate: () => Promise<boolean>;
  /** Puts the texts of an announced change to use. */
  activate: () => Promise<boolean>;
  getText: (key: string) => string | undefined;
  /** Announces changes, or an error. Returns the unsubscribe function. */
  subscribe: (listener: (error?: unknown) => void) => () => void;
};
