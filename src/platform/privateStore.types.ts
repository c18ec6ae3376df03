/** Storage for texts about the user. Phones encrypt it. */
export type PrivateStore = {
  get: (key: string) => Promise<string | null>;
  set: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
