import { persistentStorage } from '@/platform/browser/storage';
import type { PrivateStore } from '@/platform/privateStore.types';

const entryOf = (key: string) => `tivra.private.${key}`;

/** Unprotected: in browsers, there are only the sandbox's users. */
export const privateStore: PrivateStore = {
  get: async (key) => persistentStorage.getItem(entryOf(key)),
  set: async (key, text) => persistentStorage.setItem(entryOf(key), text),
  remove: async (key) => persistentStorage.removeItem(entryOf(key)),
};
