import { useScreenSpacing } from '@qirv-uikit';
import { Text, useTheme } from '@tivra-uikit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RefreshControl } from '@/shared/components';

type WalletPageProps = Pick<ScrollViewProps, 'onScroll'> & {
  title: string;
  isLoading: boolean;
  onRefresh: () => void;
  children: ReactNode;
};

/** A tab of the home about wallets. */
export function WalletPage({ title, isLoading, onRefresh, onScroll, children }: WalletPageProps) {
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.neutralBackgroundBase }}
      contentContainerStyle={[
        styles.page,
        { paddingHorizontal: margin, paddingBottom: bottom + 32 },
      ]}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
    >
      <Text variant="bodyNormalMd" color="neutralForegroundPowerful">
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, paddingTop: 20 } });
