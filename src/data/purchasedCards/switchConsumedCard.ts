import type { ApolloClient } from '@apollo/client';

import { fetchCompleteList, mutateIdempotently, type MutationClient } from '@/core/gateway';
import { getUserId } from '@/core/session';
import { StorageTools } from '@/core/storage/StorageTools';
import { graphql } from '@/graphql/graphql';
import { plainStore } from '@/platform/plainStore';

import { CARD_FILTERS, type CardFilter } from './cardFilters';
import { SWITCH_CONSUMED_CARD, type PurchasedCard } from './documents';
import { refreshCards, removeFromLists } from './refreshCards';

type Switch = {
  card: PurchasedCard;
  /** True to archive the card, false to restore it. */
  consumed: boolean;
};

const CARD_IDS = graphql(`
  query PurchasedCardIds($request: PageRequest!, $specs: String) {
    authenticatedUser {
      id
      purchasedCards(request: $request, specs: $specs) {
        items {
          id
        }
      }
    }
  }
`);

/** A card doesn't say whether it is archived, so look for it in the lists. */
async function isListed(client: ApolloClient, { id }: PurchasedCard, filter: CardFilter) {
  const request = { pageIndex: 0, pageSize: 99_999 };
  const data = await fetchCompleteList(client, CARD_IDS, { request, specs: CARD_FILTERS[filter] });
  const page = data?.authenticatedUser?.purchasedCards;
  // Null if the user has no cards.
  const cards = page && page.items;
  if (cards === undefined) throw new Error('The cards could not be read');
  return (cards ?? []).some((card) => card.id === id);
}

async function rememberFirstSwitch() {
  const key = StorageTools.TIVRA_ARCHIVE_FEATURE_LAST_ARCHIVE_DATE;
  if ((await plainStore.get(key)) === null) await plainStore.set(key, String(Date.now()));
}

async function send(client: MutationClient, { card, consumed }: Switch) {
  const userId = await getUserId(client);
  const variables = { cardId: Number(card.id), userId, consumed };
  await mutateIdempotently(client, SWITCH_CONSUMED_CARD, variables, {
    queueKey: card.id,
    done: () => true,
    find: () => isListed(client, card, consumed ? 'archived' : 'active'),
  });
  removeFromLists(client, userId, card.id);
  await rememberFirstSwitch().catch(() => undefined);
}

let lastSwitch: Promise<unknown> = Promise.resolve();

/**
 * Archives or restores a card. Each call waits until the lists have been refetched after the
 * previous one, so that a stale list can't overwrite a newer one.
 */
export function switchConsumedCard(client: MutationClient, change: Switch): Promise<void> {
  const sent = lastSwitch.then(() => send(client, change));
  lastSwitch = sent.then(
    () => refreshCards(client, ['archived', 'active']),
    () => undefined,
  );
  return sent;
}
