import { getRandomBytes } from 'expo-crypto';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

import type { CacheStore } from '@/platform/cacheStore.types';
import { secureStore } from '@/platform/secureStore';

const ID = 'tivra.gateway';
const KEY = 'tivra.gatewayKey';

let store: Promise<MMKV> | undefined;

async function createKey(): Promise<string> {
  const key = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await secureStore.set(KEY, key);
  return key;
}

async function open(): Promise<MMKV> {
  const known = await secureStore.get(KEY);
  // Without its key, whatever is stored can't be read any more.
  if (!known) deleteMMKV(ID);
  const encryptionKey = known ?? (await createKey());
  const create = () => createMMKV({ id: ID, encryptionKey, encryptionType: 'AES-256' });
  try {
    return create();
  } catch {
    deleteMMKV(ID);
    return create();
  }
}

function getStore(): Promise<MMKV> {
  store ??= open();
  return store;
}

/** A store of its own, encrypted with a key that the phone's secure store keeps. */
export const cacheStore: CacheStore = {
  readAll: async () => {
    const rows = await getStore();
    return rows.getAllKeys().map((key) => [key, rows.getString(key) ?? '']);
  },
  write: async (changes) => {
    const rows = await getStore();
    for (const [key, text] of changes) {
      if (text === null) rows.remove(key);
      else rows.set(key, text);
    }
  },
  clear: async () => {
    const rows = await getStore();
    rows.clearAll();
    rows.trim();
  },
};
