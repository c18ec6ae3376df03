import { use, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getRowKeys } from '@/shared/getRowKeys';
import { PartialDataNotice, useIsComplete, usePullToRefresh, type Loadable } from '@/shared/page';
import { useScreenSpacing } from '@qirv-uikit';
import { SwipeableItemListContext, SwipeableItemListProvider, Text, useTheme } from '@tivra-uikit';

type WalletPageProps = {
  title: string;
  /** Loads the page's content. */
  query: Loadable<unknown>;
  children: ReactNode;
  /** A long list below the children, rendered lazily. */
  rows?: readonly { key: string; row: ReactNode }[];
};

/** Layout shared by the home's wallet tabs. */
export function WalletPage(props: WalletPageProps) {
  const { query } = props;
  const isComplete = useIsComplete(query);
  return (
    <SwipeableItemListProvider>
      {!isComplete && <PartialDataNotice isLoading={query.loading} onRetry={query.refetch} />}
      <WalletList {...props} />
    </SwipeableItemListProvider>
  );
}

function WalletList({ title, query, children, rows = [] }: WalletPageProps) {
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const { currentSwipeableRef } = use(SwipeableItemListContext);
  const refreshControl = usePullToRefresh(query.refetch);
  const keys = getRowKeys(rows, ({ key }) => key);
  return (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => String(keys[index])}
      renderItem={({ item }) => <>{item.row}</>}
      ListHeaderComponent={
        <View style={styles.header}>
          <Text variant="bodyNormalMd" color="neutralForegroundPowerful">
            {title}
          </Text>
          {children}
        </View>
      }
      ItemSeparatorComponent={Gap}
      onScrollBeginDrag={() => currentSwipeableRef?.current?.close()}
      style={{ backgroundColor: colors.neutralBackgroundBase }}
      contentContainerStyle={[
        styles.page,
        { paddingHorizontal: margin, paddingBottom: bottom + 32 },
      ]}
      refreshControl={refreshControl}
      windowSize={7}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { paddingTop: 20 },
  header: { gap: 20, paddingBottom: 16 },
  gap: { height: 16 },
});
