import AsyncStorage from '@react-native-async-storage/async-storage';

/** In browsers, other stores use the same storage, the simulated secure store among them. */
const getKeys = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith('@TIVRA_'));

/** Unencrypted storage for small texts that are not sensitive. */
export const plainStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  getAll: async (): Promise<readonly [string, string | null][]> =>
    AsyncStorage.multiGet(await getKeys()),
  clear: async (): Promise<void> => AsyncStorage.multiRemove(await getKeys()),
};
