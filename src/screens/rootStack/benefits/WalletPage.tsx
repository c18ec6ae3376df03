import { useNavigation } from '@react-navigation/native';
import { useScreenSpacing } from '@qirv-uikit';
import { Text, useTheme, WalletCard } from '@tivra-uikit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import type { Endowment } from '@/data/wallets';
import { RefreshControl } from '@/shared/components';

const enter = FadeIn.delay(200);

type WalletPageProps = {
  title: string;
  header?: ReactNode;
  endowments: readonly Endowment[];
  isLoading: boolean;
  onRefresh: () => void;
  isDisabled?: (endowment: Endowment) => boolean;
  renderContent: (endowment: Endowment) => ReactNode;
  testID: string;
};

/** A tab of wallets, each of which opens its shops. */
export function WalletPage({
  title,
  header,
  endowments,
  isLoading,
  onRefresh,
  isDisabled,
  renderContent,
  testID,
}: WalletPageProps) {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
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
      {header}
      <Animated.View entering={enter} testID={testID} style={styles.cards}>
        {endowments.map((endowment) => (
          <WalletCard
            key={endowment.id}
            svg={Assets.getWalletIllustrationV2(endowment.wallet?.type)}
            isDisabled={isDisabled?.(endowment)}
            onPress={() =>
              navigation.navigate('EndowmentStack', {
                screen: endowment.wallet?.type === 'PARTNERSHIP' ? 'Partnership' : 'OfferWall',
                params: { id: String(endowment.wallet?.id) },
              })
            }
          >
            {renderContent(endowment)}
          </WalletCard>
        ))}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 20 },
  cards: { gap: 16 },
});
