import type { NormalizedCacheObject, StoreObject } from '@apollo/client';

import type { CacheStore } from '@/platform/cacheStore.types';

import { withTimeout } from '../withTimeout';
import type { GatewayCache } from './initGraphQLCache';

const WRITE_DELAY = 500;
const ROWS_PER_WRITE = 200;
/** In characters. A larger cache is deleted, and not persisted until the next sign-in or start. */
const MAX_SIZE = 100_000_000;
/** How long a start or a sign-out waits for the store. */
const TIMEOUT = 3000;

export type Persistor = {
  /** Restores the cache of an earlier run. If it can't be read, the cache stays empty. */
  restore: () => Promise<void>;
  /** Starts persisting the cache. */
  resume: () => void;
  /** Persists pending changes at once. */
  flush: () => Promise<void>;
  /** Stops persisting the cache, and deletes what is stored. */
  purge: () => Promise<void>;
};

/** Lets the app respond to touches between two batches. */
const pause = () => new Promise((resolve) => setTimeout(resolve));

/** Fields that are never persisted. */
const getSecrets = ({ isEncrypted }: CacheStore) =>
  isEncrypted ? ['pin', 'cardNumber'] : ['pin', 'cardNumber', 'bankDetails'];

/** Nulls a secret's fields but keeps the object, so that the app still knows that there is one. */
const redact = (secret: unknown) =>
  typeof secret === 'object' && secret !== null
    ? Object.fromEntries(
        Object.entries(secret).map(([field, value]) => [
          field,
          field === '__typename' ? value : null,
        ]),
      )
    : null;

function parseRow(text: string): StoreObject {
  const row: StoreObject | null = JSON.parse(text);
  if (typeof row !== 'object' || row === null) throw new Error('a row is not an object');
  return row;
}

/** Persists each entity separately, so that only changed ones are written. */
export function createPersistor(cache: GatewayCache, store: CacheStore): Persistor {
  const secrets = getSecrets(store);
  const hideSecrets = (field: string, value: unknown) =>
    secrets.includes(field) ? redact(value) : value;
  let written: NormalizedCacheObject = {};
  let sizes = new Map<string, number>();
  let isWriting = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastTask = Promise.resolve();

  function enqueue(task: () => Promise<void>): Promise<void> {
    lastTask = lastTask.then(task).catch((error: unknown) => {
      console.warn(`The gateway's cache could not be stored: ${error}`);
    });
    return lastTask;
  }

  async function clear() {
    written = {};
    sizes = new Map();
    await store.clear();
  }

  function toRow(id: string, entity: unknown): [string, string | null] {
    if (entity === undefined) {
      sizes.delete(id);
      return [id, null];
    }
    const text = JSON.stringify(entity, hideSecrets);
    sizes.set(id, text.length);
    return [id, text];
  }

  async function writeChanges() {
    const entities = cache.extract();
    const ids = Object.keys({ ...written, ...entities });
    const changed = ids.filter((id) => entities[id] !== written[id]);
    for (let index = 0; index < changed.length && isWriting; index += ROWS_PER_WRITE) {
      const batch = changed.slice(index, index + ROWS_PER_WRITE);
      await store.write(batch.map((id) => toRow(id, entities[id])));
      for (const id of batch) written[id] = entities[id];
      await pause();
    }
    const size = [...sizes.values()].reduce((sum, length) => sum + length, 0);
    if (size <= MAX_SIZE) return;
    isWriting = false;
    await clear();
  }

  cache.onChange = () => {
    if (!isWriting || timer) return;
    timer = setTimeout(() => {
      timer = undefined;
      void enqueue(writeChanges);
    }, WRITE_DELAY);
  };

  return {
    restore: async () => {
      // If the store is unavailable, its data is kept for the next start.
      const rows = await withTimeout(store.readAll(), TIMEOUT, null).catch(() => null);
      if (!rows) return console.warn('The stored gateway cache is unavailable');
      try {
        cache.restore(Object.fromEntries(rows.map(([id, text]) => [id, parseRow(text)])));
        sizes = new Map(rows.map(([id, text]) => [id, text.length]));
        written = cache.extract();
      } catch (error) {
        console.warn(`Discarding the stored gateway cache: ${error}`);
        cache.restore({});
        void enqueue(clear);
      }
    },
    resume: () => {
      isWriting = true;
      cache.onChange?.();
    },
    flush: () => enqueue(writeChanges),
    purge: () => {
      isWriting = false;
      clearTimeout(timer);
      timer = undefined;
      return withTimeout(enqueue(clear), TIMEOUT, undefined);
    },
  };
}
