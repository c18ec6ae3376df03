import { useApolloClient } from '@apollo/client/react';

import { track } from '@/core/analytics';
import { appFeaturesVar, getNow, setAppFeatures } from '@/core/state';
import { StorageTools } from '@/core/storage/StorageTools';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { getFirstPage, PURCHASED_CARDS } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { plainStore } from '@/platform/plainStore';

import { isHighlightDue } from './isHighlightDue';

const {
  TIVRA_ARCHIVE_FEATURE_HASBEENSHOWN_COUNT: COUNT,
  TIVRA_ARCHIVE_FEATURE_FIRST_PURCHASE_DATE: FIRST_PURCHASE_DATE,
  TIVRA_ARCHIVE_FEATURE_LAST_ARCHIVE_DATE: LAST_ARCHIVE_DATE,
} = StorageTools;

/** Decides when to show the archive reminder, and stores how often it was dismissed. */
export function useArchiveFeatureModal() {
  const client = useApolloClient();
  const { purchasesInProgress } = useAsyncPurchaseProvider();

  async function readCards() {
    const query = { query: PURCHASED_CARDS, variables: getFirstPage('active') };
    const { data } = await client.query({ ...query, fetchPolicy: 'cache-first' });
    return data?.authenticatedUser?.purchasedCards?.items ?? [];
  }

  async function showIfDue() {
    if (purchasesInProgress) return;
    const [count, storedDate, lastArchiveDate] = await Promise.all([
      plainStore.get(COUNT),
      plainStore.get(FIRST_PURCHASE_DATE),
      plainStore.get(LAST_ARCHIVE_DATE),
    ]);
    const cards = await readCards().catch(() => []);
    if (cards[0]?.type === CardType.Multi) return;

    const now = getNow();
    const firstPurchaseDate = storedDate ?? (count ? null : String(now));
    if (firstPurchaseDate !== null && storedDate === null) {
      await plainStore.set(FIRST_PURCHASE_DATE, firstPurchaseDate);
    }
    const history = { count, firstPurchaseDate, lastArchiveDate };
    if (!appFeaturesVar().userFeedbackModal && isHighlightDue(history, cards.length, now)) {
      setAppFeatures({ showArchiveFeatureModal: true });
    }
  }

  async function dismiss() {
    if (!appFeaturesVar().showArchiveFeatureModal) return;
    setAppFeatures({ showArchiveFeatureModal: false });
    const count = Number((await plainStore.get(COUNT)) ?? 0);
    void track('iGetItClickedSlideArchive', { nb_showed: count + 1 });
    await plainStore.set(COUNT, count === 0 ? '1' : '2');
  }

  return { showIfDue, dismiss };
}
