import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small texts that may be read by anyone who holds the phone. */
export const plainStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  getAll: async (): Promise<readonly [string, string | null][]> =>
    AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  clear: (): Promise<void> => AsyncStorage.clear(),
};
