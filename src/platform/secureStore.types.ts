/** Storage for secrets, protected by the phone. */
export type SecureStore = {
  get: (key: string) => Promise<string | null>;
  /** A synchronous `get`. */
  peek: (key: string) => string | null;
  set: (key: string, secret: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
