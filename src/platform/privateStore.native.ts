import type { MMKV } from 'react-native-mmkv';

import { openEncryptedStore } from '@/platform/encryptedStore';
import type { PrivateStore } from '@/platform/privateStore.types';

let store: Promise<MMKV> | undefined;

function getStore(): Promise<MMKV> {
  store ??= openEncryptedStore('tivra.private', 'tivra.privateKey');
  return store;
}

export const privateStore: PrivateStore = {
  get: async (key) => (await getStore()).getString(key) ?? null,
  set: async (key, text) => (await getStore()).set(key, text),
  remove: async (key) => void (await getStore()).remove(key),
};
