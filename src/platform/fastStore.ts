import { createMMKV } from 'react-native-mmkv';

const store = createMMKV();

/** Synchronous storage for small texts. */
export const fastStore = {
  get: (key: string): string | null => store.getString(key) ?? null,
  set: (key: string, value: string): void => store.set(key, value),
  remove: (key: string): void => void store.remove(key),
  /** Reports the key of each entry that is written or removed. Returns the unsubscribe function. */
  subscribe: (listener: (key: string) => void): (() => void) => {
    const subscription = store.addOnValueChangedListener(listener);
    return () => subscription.remove();
  },
};
