import { use, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View, type FlatListProps } from 'react-native';

import { SwipeableItemListContext, useTheme } from '@tivra-uikit';

export interface PagedFlatListProps<Item> extends Omit<
  FlatListProps<Item>,
  'onEndReached' | 'ListFooterComponent'
> {
  /** More rows exist than the list holds. */
  hasMore: boolean;
  /** Loads them. */
  onEndReached: () => Promise<void>;
}

/** A list with infinite scroll. */
export function PagedFlatList<Item>({ hasMore, onEndReached, ...rest }: PagedFlatListProps<Item>) {
  const { colors } = useTheme();
  const { currentSwipeableRef } = use(SwipeableItemListContext);
  const [isLoadingMore, setIsLoadingMore] = useState(false);

  async function loadMore() {
    if (!hasMore || isLoadingMore) return;
    setIsLoadingMore(true);
    await onEndReached();
    setIsLoadingMore(false);
  }

  return (
    <FlatList
      testID="tivra-component-flat-list"
      showsVerticalScrollIndicator={false}
      {...rest}
      onScrollBeginDrag={() => currentSwipeableRef?.current?.close()}
      onEndReachedThreshold={0.3}
      onEndReached={() => void loadMore()}
      // Keeps its height while idle: otherwise, the list would retry a failed page in a loop rather
      // than when the user scrolls back to the end.
      ListFooterComponent={
        hasMore ? (
          <View style={styles.footer}>
            {isLoadingMore && <ActivityIndicator aria-hidden color={colors.grey800} />}
          </View>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ footer: { height: 56, justifyContent: 'center' } });
