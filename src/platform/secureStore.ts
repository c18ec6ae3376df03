import { persistentStorage } from '@/platform/browser/storage';
import type { SecureStore } from '@/platform/secureStore.types';

const toStorageKey = (key: string) => `tivra.secure.${key}`;

/** Unprotected: in browsers, there are only the sandbox's tokens. */
export const secureStore: SecureStore = {
  get: async (key) => persistentStorage.getItem(toStorageKey(key)),
  peek: (key) => persistentStorage.getItem(toStorageKey(key)),
  set: async (key, secret) => persistentStorage.setItem(toStorageKey(key), secret),
  remove: async (key) => persistentStorage.removeItem(toStorageKey(key)),
};
