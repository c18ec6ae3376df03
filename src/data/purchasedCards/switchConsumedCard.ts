import type { ApolloCache, ApolloClient, Reference } from '@apollo/client';

import { mutate } from '@/core/gateway';
import { getUserId } from '@/core/session';
import { StorageTools } from '@/core/storage/StorageTools';
import { plainStore } from '@/platform/plainStore';

import { SWITCH_CONSUMED_CARD, type PurchasedCard } from './documents';
import { refreshCards } from './refreshCards';

type Switch = {
  card: PurchasedCard;
  /** True for the archive, false for the cards that can be used. */
  consumed: boolean;
};

/** Takes a card out of every list: it shows again where the gateway lists it. */
function leaveLists(cache: ApolloCache, userId: string, cardId: PurchasedCard['id']) {
  cache.modify<{ purchasedCards: { items: (Reference | null)[] } | null }>({
    id: cache.identify({ __typename: 'AuthenticatedUser', id: userId }),
    fields: {
      purchasedCards: (list, { readField }) =>
        list && 'items' in list
          ? {
              ...list,
              items: list.items.filter((card) => !card || readField('id', card) !== cardId),
            }
          : list,
    },
  });
}

async function rememberFirstSwitch() {
  const key = StorageTools.TIVRA_ARCHIVE_FEATURE_LAST_ARCHIVE_DATE;
  if ((await plainStore.get(key)) === null) await plainStore.set(key, String(Date.now()));
}

async function send(client: ApolloClient, { card, consumed }: Switch) {
  const userId = await getUserId(client);
  await mutate(client, SWITCH_CONSUMED_CARD, { cardId: Number(card.id), userId, consumed });
  leaveLists(client.cache, userId, card.id);
  await rememberFirstSwitch().catch(() => undefined);
}

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Archives a card, or puts it back among those that can be used. Each switch waits until the lists
 * have been read after the one before: an older list may not arrive after a newer one.
 */
export function switchConsumedCard(client: ApolloClient, change: Switch): Promise<void> {
  const sent = lastTurn.then(() => send(client, change));
  lastTurn = sent.then(
    () => refreshCards(client, ['archived', 'active']),
    () => undefined,
  );
  return sent;
}
