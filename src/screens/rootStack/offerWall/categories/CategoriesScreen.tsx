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

type Tab = { id: number; name: string };

const ALL = 0;
const SCROLLED = 16;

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

  const all: Tab = { id: ALL, name: i18n.t('offerWall.categoryAll') };
  const tabs: Tab[] = (offerWallInfos.categories ?? []).map(({ id, names }) => ({
    id,
    name: translate(names)?.text ?? '',
  }));
  const keys = getRowKeys(tabs, ({ id }) => id);

  function choose({ id, name }: Tab) {
    void track('bannerCategoryClicked', {
      category: translate(offerWallInfos.endowment?.wallet.names)?.text,
      label: name,
    });
    requestAnimationFrame(() => setOfferWallInfos({ categoryId: id, subCategoryId: undefined }));
    navigation.goBack();
  }

  const label = (text: string) => (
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
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLLED)}
        contentContainerStyle={{ padding: margin, paddingBottom: bottom + 96, gap: 16 }}
      >
        <Pressable
          role="button"
          onPress={() => choose(all)}
          style={[styles.row, styles.card, { borderColor: colors.grey200 }]}
        >
          <Icon svg={getCategoryIcon(ALL)} size={28} />
          {label(all.name)}
        </Pressable>
        <View style={[styles.card, { borderColor: colors.grey200 }]}>
          {tabs.map((tab, place) => (
            <View key={keys[place]}>
              {place > 0 && <Divider style={{ marginHorizontal: 16 }} />}
              <Pressable role="button" onPress={() => choose(tab)} style={styles.row}>
                <View style={[styles.tile, getCategoryIconContainerStyle(tab.id)]}>
                  <Icon svg={getCategoryIcon(tab.id)} size={24} color={colors.grey800} />
                </View>
                {label(tab.name)}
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
