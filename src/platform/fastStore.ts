import { createMMKV } from 'react-native-mmkv';

const store = createMMKV();

/** Small texts that are read at once, without waiting. */
export const fastStore = {
  get: (key: string): string | null => store.getString(key) ?? null,
  set: (key: string, value: string): void => store.set(key, value),
  remove: (key: string): void => void store.remove(key),
  /** Tells the key of each entry that is written or removed; returns how to stop that. */
  subscribe: (listener: (key: string) => void): (() => void) => {
    const subscription = store.addOnValueChangedListener(listener);
    return () => subscription.remove();
  },
};
