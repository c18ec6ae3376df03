/** Secrets, kept where the phone protects them. */
export type SecureStore = {
  get: (key: string) => Promise<string | null>;
  /** As `get`, for what must be known at once. */
  peek: (key: string) => string | null;
  set: (key: string, secret: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
