import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { ListedSituation } from '@/data/grants';
import { getRowKeys } from '@/shared/getRowKeys';
import { Text, View, WalletCard } from '@tivra-uikit';

import { getSubTitle } from '../rules/listTexts';

interface MySubventionsCarouselProps {
  data: readonly ListedSituation[];
}

/** Carousel of the grants that the user can request. */
export function MySubventionsCarousel({ data }: MySubventionsCarouselProps) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const keys = getRowKeys(data, ({ perk }) => perk.id);

  function open({ id, orgaUuid }: ListedSituation['perk']) {
    navigation.navigate('GestionStack', {
      screen: 'MySubventionsDetail',
      params: { situationId: id, organizationId: orgaUuid ?? '' },
    });
  }

  return (
    <FlatList
      testID="tivra-partnership-carousel"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
      data={data}
      // No more than two fit on screen; the rest renders right after.
      initialNumToRender={2}
      keyExtractor={(_, index) => String(keys[index])}
      renderItem={({ item }) => (
        <WalletCard
          svg={Assets.getSubventionIllustration(item.perk.type)}
          width={300}
          onPress={() => open(item.perk)}
        >
          <View
            testID="tivra-situation-wallet-card-content"
            backgroundColor="neutralBackgroundBase"
            padding="200"
            gap="50"
          >
            <Text variant="bodyNormalSm" color="neutralForegroundPowerful" numberOfLines={1}>
              {item.perk.name}
            </Text>
            <Text variant="headingSm" numberOfLines={1} ellipsizeMode="tail">
              {getSubTitle(i18n, item)}
            </Text>
          </View>
        </WalletCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // Room for the shadows, which a list would cut off.
  cards: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
});
