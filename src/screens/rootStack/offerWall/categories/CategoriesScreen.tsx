import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { useOfferWallInfos } from '@/data/shops';
import { AutoHeightImage, CloseButton, Divider } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { Icon, Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { getCategoryIcon, getCategoryIconContainerStyle } from './categoryIcons';

type Category = { id: number; name: string };

const ALL_CATEGORIES = 0;
/** The divider below the title shows once the list has scrolled this far. */
const DIVIDER_OFFSET = 16;

/** Lets the user pick one of the open wallet's categories. */
export function CategoriesScreen() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { margin } = useScreenSpacing();
  const { colors } = useTheme();
  const { offerWallInfos, setOfferWallInfos } = useOfferWallInfos();
  const [isScrolled, setIsScrolled] = useState(false);

  const allCategories: Category = { id: ALL_CATEGORIES, name: i18n.t('offerWall.categoryAll') };
  const categories: Category[] = (offerWallInfos.categories ?? []).map(({ id, names }) => ({
    id,
    name: translate(names)?.text ?? '',
  }));
  const keys = getRowKeys(categories, ({ id }) => id);

  function selectCategory({ id, name }: Category) {
    void track('bannerCategoryClicked', {
      category: translate(offerWallInfos.endowment?.wallet.names)?.text,
      label: name,
    });
    requestAnimationFrame(() => setOfferWallInfos({ categoryId: id, subCategoryId: undefined }));
    navigation.goBack();
  }

  const renderName = (text: string) => (
    <Text flex={1} variant="bodyM1" weight="medium">
      {text}
    </Text>
  );

  return (
    <View flex={1} backgroundColor="white">
      <View style={styles.background}>
        <AutoHeightImage source={Assets.BACKGROUND_CATEGORIES} width={width} />
      </View>
      <Text
        role="heading"
        aria-level={1}
        variant="headingL"
        weight="bold"
        style={{ marginTop: top + 24, marginBottom: 16, marginHorizontal: margin }}
      >
        {i18n.t('offerWall.subHeaderFirstLabel')}
      </Text>
      {isScrolled && <Divider />}
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > DIVIDER_OFFSET)}
        contentContainerStyle={{ padding: margin, paddingBottom: bottom + 96, gap: 16 }}
      >
        <Pressable
          role="button"
          onPress={() => selectCategory(allCategories)}
          style={[styles.row, styles.card, { borderColor: colors.grey200 }]}
        >
          <Icon svg={getCategoryIcon(ALL_CATEGORIES)} size={28} />
          {renderName(allCategories.name)}
        </Pressable>
        <View style={[styles.card, { borderColor: colors.grey200 }]}>
          {categories.map((category, index) => (
            <View key={keys[index]}>
              {index > 0 && <Divider style={{ marginHorizontal: 16 }} />}
              <Pressable role="button" onPress={() => selectCategory(category)} style={styles.row}>
                <View style={[styles.tile, getCategoryIconContainerStyle(category.id)]}>
                  <Icon svg={getCategoryIcon(category.id)} size={24} color={colors.grey800} />
                </View>
                {renderName(category.name)}
              </Pressable>
            </View>
          ))}
        </View>
      </ScrollView>
      <CloseButton
        color={colors.white}
        onPressClose={navigation.goBack}
        style={[styles.close, { bottom: bottom + 24 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  card: { borderWidth: 1, borderRadius: 16, backgroundColor: 'white' },
  tile: {
    width: 36,
    height: 36,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: {
    position: 'absolute',
    alignSelf: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
