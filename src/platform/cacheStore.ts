import { claimActiveTab } from '@/platform/browser/BlockedTab';
import type { CacheRow, CacheStore } from '@/platform/cacheStore.types';

const DATABASE = 'tivra-gateway';
const TABLE = 'rows';

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  database ??= new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  return database;
}

async function transact(
  mode: IDBTransactionMode,
  run: (rows: IDBObjectStore) => void,
): Promise<void> {
  const transaction = (await openDatabase()).transaction(TABLE, mode);
  run(transaction.objectStore(TABLE));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

async function readAll(): Promise<CacheRow[]> {
  // Before anything is read: two tabs would overwrite each other's cache.
  claimActiveTab();
  let read = (): CacheRow[] => [];
  await transact('readonly', (table) => {
    // A cursor would take many times as long.
    const [keys, texts] = [table.getAllKeys(), table.getAll()];
    read = () => keys.result.map((key, index) => [String(key), String(texts.result[index])]);
  });
  return read();
}

let preloadedRows: Promise<CacheRow[]> | undefined;

/** Starts reading ahead of the first `readAll`. */
export function preloadCache(): void {
  preloadedRows = readAll();
  // `readAll` reports the error.
  preloadedRows.catch(() => undefined);
}

/** IndexedDB, since localStorage would be too small. */
export const cacheStore: CacheStore = {
  isEncrypted: false,
  readAll: () => {
    const rows = preloadedRows ?? readAll();
    preloadedRows = undefined;
    return rows;
  },
  write: (rows) =>
    transact('readwrite', (table) => {
      for (const [key, text] of rows) {
        if (text === null) table.delete(key);
        else table.put(text, key);
      }
    }),
  clear: () => transact('readwrite', (table) => void table.clear()),
};
