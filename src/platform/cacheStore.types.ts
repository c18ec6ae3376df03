export type CacheRow = readonly [key: string, text: string];

/** Persists the gateway's cache, row by row. */
export type CacheStore = {
  isEncrypted: boolean;
  readAll: () => Promise<CacheRow[]>;
  /** Writes the given rows and removes those without a text. */
  write: (rows: readonly (readonly [key: string, text: string | null])[]) => Promise<void>;
  clear: () => Promise<void>;
};
