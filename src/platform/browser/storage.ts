type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

function createMemoryStorage(): TextStore {
  const entries = new Map<string, string>();
  return {
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: (key) => void entries.delete(key),
  };
}

const isBrowser = typeof document !== 'undefined';

/** The browser's own storage, or memory if there is none, as in unit tests. */
export const persistentStorage: TextStore = isBrowser ? localStorage : createMemoryStorage();
export const tabStorage: TextStore = isBrowser ? sessionStorage : createMemoryStorage();
