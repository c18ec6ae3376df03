/** Texts that are changed from outside while the app runs. */
export type RemoteConfigService = {
  setDefaults: (texts: Record<string, string>) => Promise<void>;
  /** A fetch within this time of the last one answers what is there. */
  setMinimumFetchInterval: (milliseconds: number) => Promise<void>;
  /** True when the fetched texts differ from those in use, which they replace. */
  fetchAndActivate: () => Promise<boolean>;
  /** Puts to use what an announced change has brought. */
  activate: () => Promise<boolean>;
  getText: (key: string) => string | undefined;
  /** Announces changes, or why it can't; returns how to stop that. */
  subscribe: (listener: (error?: unknown) => void) => () => void;
};
