import { useEffect, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { StorageTools } from '@/core/storage/StorageTools';
import type { OfferWallHandlerInfos } from '@/data/shops';
import { plainStore } from '@/platform/plainStore';

import {
  addRecent,
  findRecent,
  readRecentSearches,
  replaceRecent,
  type OfferWallKey,
} from './recentSearches';

/** Recent searches in the open offer wall. Stored per user, since people may share a phone. */
export function useRecentSearches({ endowment, title }: OfferWallHandlerInfos) {
  const [items, setItems] = useState<readonly string[]>([]);
  const user = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' }).data?.authenticatedUser;
  const endowmentId = endowment?.id;
  const storageKey = user && `${StorageTools.TIVRA_OFFER_WALL_RECENT_SEARCHES}_${user.id}`;

  useEffect(() => {
    if (!storageKey || endowmentId === undefined) return;
    plainStore.get(storageKey).then(
      (text) => {
        const current = findRecent(readRecentSearches(text) ?? [], { endowmentId, title });
        setItems(current?.recentlySearchedItems ?? []);
      },
      (error: unknown) => console.warn('The recent searches could not be read: ', error),
    );
  }, [storageKey, endowmentId, title]);

  /** Reads first: if that fails, nothing is written, so that other wallets keep their searches. */
  async function updateStored(update: (items: readonly string[]) => string[]) {
    if (!storageKey || endowmentId === undefined) return;
    const key: OfferWallKey = { endowmentId, title };
    try {
      const all = readRecentSearches(await plainStore.get(storageKey)) ?? [];
      await plainStore.set(storageKey, JSON.stringify(replaceRecent(all, key, update)));
    } catch (error) {
      console.warn('The recent searches could not be stored: ', error);
    }
  }

  return {
    recentSearches: items,
    saveRecentSearch: (text: string) => updateStored((stored) => addRecent(stored, text)),
    removeRecentSearch: (text: string) => {
      setItems(items.filter((item) => item !== text));
      return updateStored((stored) => stored.filter((item) => item !== text));
    },
  };
}
