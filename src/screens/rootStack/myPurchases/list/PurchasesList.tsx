import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppFeatures } from '@/core/state';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { Divider, RefreshControl } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { useScreenSpacing } from '@qirv-uikit';
import { SwipeableItemListProvider } from '@tivra-uikit';

import { useArchiving } from '../archive/useArchiving';
import { RenderPurchasesListItem } from '../row/RenderPurchasesListItem';
import { useSharingVoucher } from '../share/useSharingVoucher';
import type { PurchasesTabKey } from '../tabs/purchasesTabs';
import { EmptyPurchasesComponent } from './EmptyPurchasesComponent';
import { PagedFlatList } from './PagedFlatList';
import type { PurchaseRow } from './purchaseRows';

export interface PurchasesListProps {
  data: readonly PurchaseRow[];
  routeKey: PurchasesTabKey;
  hasMore: boolean;
  fetchMore: () => Promise<void>;
  /** Reloads all pages loaded so far. */
  refetch: () => Promise<unknown>;
}

export function PurchasesList({ data, routeKey, hasMore, fetchMore, refetch }: PurchasesListProps) {
  const { bottom } = useSafeAreaInsets();
  const { showArchiveFeatureModal } = useAppFeatures().appFeatures;
  const { confirmPayment } = useAsyncPurchaseProvider();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const consumed = routeKey === 'tabArchive';
  const { switchCard, switchedIds } = useArchiving({ consumed, origin: 'Slide' });
  const { sharingVoucher, sharedCard } = useSharingVoucher();
  // Optimistic: the row disappears immediately, and comes back if the request fails.
  const rows = data.filter(({ card }) => !switchedIds.includes(card.id));
  const keys = getRowKeys(rows, ({ key }) => key);

  async function refresh() {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  }

  return (
    <SwipeableItemListProvider>
      <PagedFlatList
        data={rows}
        renderItem={({ item, index }) => (
          <RenderPurchasesListItem
            card={item.card}
            isInProgress={item.isInProgress}
            onConfirm={item.isInProgress ? confirmPayment : undefined}
            consumed={consumed}
            onRemove={switchCard}
            onShare={sharingVoucher}
            hasSwipeHint={index === 0 && showArchiveFeatureModal}
            isSharing={item.card.id === sharedCard?.id}
          />
        )}
        windowSize={7}
        // Small batches keep fast scrolling smooth.
        maxToRenderPerBatch={3}
        keyExtractor={(_, index) => String(keys[index])}
        hasMore={hasMore}
        onEndReached={fetchMore}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<EmptyPurchasesComponent routeKey={routeKey} />}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />
        }
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      />
    </SwipeableItemListProvider>
  );
}

function Separator() {
  const { margin } = useScreenSpacing();
  return <Divider style={{ marginHorizontal: margin }} />;
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
