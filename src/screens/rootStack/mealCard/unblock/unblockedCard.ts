import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';

import { StorageTools } from '@/core/storage/StorageTools';
import { plainStore } from '@/platform/plainStore';

const KEY = StorageTools.TIVRA_SHOW_DISTRIBUTOR_APPOINTMENT_INSERT;

/** Id of the unblocked card whose chip has yet to be updated at a cash machine. */
const unblockedCard = makeVar<string | undefined>(undefined);

async function read(): Promise<string | undefined> {
  const text = await plainStore.get(KEY);
  if (!text) return undefined;
  const marker: { value?: unknown; cardId?: string } | null = JSON.parse(text);
  return marker?.value === true ? marker.cardId : undefined;
}

/** Persisted until the user confirms that the chip has been updated. */
export function useUnblockedCard(): string | undefined {
  useEffect(() => {
    read().then(unblockedCard, (error) => console.warn('isCardHasBeenUnlocked error', error));
  }, []);
  return useReactiveVar(unblockedCard);
}

export function rememberUnblockedCard(cardId: string) {
  unblockedCard(cardId);
  plainStore
    .set(KEY, JSON.stringify({ value: true, cardId }))
    .catch((error: unknown) => console.warn('The unblocked card could not be stored: ', error));
}

export async function forgetUnblockedCard() {
  await plainStore.set(KEY, '');
  unblockedCard(undefined);
}
