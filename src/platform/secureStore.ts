import { localEntries } from '@/platform/browser/storage';
import type { SecureStore } from '@/platform/secureStore.types';

const entryOf = (key: string) => `tivra.secure.${key}`;

/** Unprotected: in browsers, there are only the sandbox's tokens. */
export const secureStore: SecureStore = {
  get: async (key) => localEntries.getItem(entryOf(key)),
  peek: (key) => localEntries.getItem(entryOf(key)),
  set: async (key, secret) => localEntries.setItem(entryOf(key), secret),
  remove: async (key) => localEntries.removeItem(entryOf(key)),
};
