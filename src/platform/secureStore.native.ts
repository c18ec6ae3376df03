import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItem,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

import { replaceBrokenKey } from '@/platform/secretsKey';
import type { SecureStore } from '@/platform/secureStore.types';

// The session is also refreshed while the phone is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The library allows only these characters in a key. */
const toStorageKey = (key: string) => key.replace(/[^\w.-]/g, '.');

/**
 * Caches what has been read or written. Every request to the gateway needs the session's tokens,
 * and some Android phones take a second or more to decrypt one, which blocks all other calls of
 * Expo's modules.
 */
const cache = new Map<string, string | null>();

/**
 * Caches a secret that was read, unless another one has been written meanwhile. A missing secret
 * isn't cached: an iPhone may not find it before its first unlock.
 */
function addToCache(key: string, secret: string | null) {
  if (secret !== null && !cache.has(key)) cache.set(key, secret);
}

async function withKeyRepair<Value>(task: () => Promise<Value>): Promise<Value> {
  try {
    return await task();
  } catch (error) {
    if (await replaceBrokenKey()) return task();
    throw error;
  }
}

export const secureStore: SecureStore = {
  get: async (key) => {
    if (!cache.has(key)) {
      addToCache(key, await withKeyRepair(() => getItemAsync(toStorageKey(key), options)));
    }
    return cache.get(key) ?? null;
  },
  peek: (key) => {
    if (!cache.has(key)) addToCache(key, getItem(toStorageKey(key), options));
    return cache.get(key) ?? null;
  },
  set: async (key, secret) => {
    // Cached before it is stored, so that a removal in the meantime wins.
    cache.set(key, secret);
    try {
      await withKeyRepair(() => setItemAsync(toStorageKey(key), secret, options));
    } catch (error) {
      cache.delete(key);
      throw error;
    }
  },
  remove: (key) => {
    cache.set(key, null);
    return deleteItemAsync(toStorageKey(key), options);
  },
};
