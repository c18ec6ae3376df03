import { persistentStorage } from '@/platform/browser/storage';
import type { SecureStore } from '@/platform/secureStore.types';

const entryOf = (key: string) => `tivra.secure.${key}`;

/** Unprotected: in browsers, there are only the sandbox's tokens. */
export const secureStore: SecureStore = {
  get: async (key) => persistentStorage.getItem(entryOf(key)),
  peek: (key) => persistentStorage.getItem(entryOf(key)),
  set: async (key, secret) => persistentStorage.setItem(entryOf(key), secret),
  remove: async (key) => persistentStorage.removeItem(entryOf(key)),
};
