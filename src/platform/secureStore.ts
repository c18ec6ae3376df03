import { localEntries } from '@/platform/browser/storage';
import type { SecureStore } from '@/platform/secureStore.types';

const entryOf = (key: string) => `tivra.secure.${key}`;

/** A browser protects nothing: here these are the sandbox's play tokens. */
export const secureStore: SecureStore = {
  get: async (key) => localEntries.getItem(entryOf(key)),
  peek: (key) => localEntries.getItem(entryOf(key)),
  set: async (key, secret) => localEntries.setItem(entryOf(key), secret),
  remove: async (key) => localEntries.removeItem(entryOf(key)),
};
