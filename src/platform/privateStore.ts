import { persistentStorage } from '@/platform/browser/storage';
import type { PrivateStore } from '@/platform/privateStore.types';

const toStorageKey = (key: string) => `tivra.private.${key}`;

/** Unprotected: in browsers, there are only the sandbox's users. */
export const privateStore: PrivateStore = {
  get: async (key) => persistentStorage.getItem(toStorageKey(key)),
  set: async (key, text) => persistentStorage.setItem(toStorageKey(key), text),
  remove: async (key) => persistentStorage.removeItem(toStorageKey(key)),
};
