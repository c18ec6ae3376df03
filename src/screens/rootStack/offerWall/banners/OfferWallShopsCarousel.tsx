import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
  type ScrollViewInstance,
} from 'react-native';

import { track } from '@/core/analytics';
import { useTranslationApi } from '@/core/localization';
import type { OfferWallBanner, OfferWallCategory, OfferWallShop } from '@/data/shops';
import type { Endowment } from '@/data/wallets';
import { getRowKeys } from '@/shared/getRowKeys';
import { useAutoPlay, useTheme } from '@tivra-uikit';

import type { EndowmentStackParams } from '../routes';
import { BANNER_WIDTH, OfferWallShopsCarouselItem } from './OfferWallShopsCarouselItem';
import { useAutoScroll } from './useAutoScroll';

export interface OfferWallShopsCarouselProps {
  shops?: readonly OfferWallShop[];
  banners: readonly OfferWallBanner[];
  endowment?: Endowment;
  categories?: readonly OfferWallCategory[];
  flatViewStyle?: StyleProp<ViewStyle>;
  /** Shows the skeleton while the list switches to another category. */
  setItemIsLoading: (isLoading: boolean) => void;
  navigateToCategory: (categoryId: number, subCategoryId?: number) => void;
}

/** The wallet's banners. They open a shop or a category, except for ads. */
export function OfferWallShopsCarousel({
  shops = [],
  banners,
  endowment,
  categories = [],
  flatViewStyle,
  setItemIsLoading,
  navigateToCategory,
}: OfferWallShopsCarouselProps) {
  const navigation = useNavigation<NativeStackNavigationProp<EndowmentStackParams>>();
  const { spacing } = useTheme();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { isMoving, interactionProps, button } = useAutoPlay();
  const dragHandlers = useAutoScroll(
    { step: BANNER_WIDTH + spacing.spacing200, count: banners.length, isMoving },
    (x) => scrollView.current?.scrollTo({ x, animated: true }),
  );
  const translate = useTranslationApi();
  const walletId = endowment?.wallet.id;
  const keys = getRowKeys(banners, ({ id }) => id);
  const findShop = (id: number | null | undefined) => shops.find(({ shop }) => shop.id === id);

  function getTargetName(banner: OfferWallBanner) {
    if (banner.__typename === 'ShopBanner') return findShop(banner.shop?.id)?.shop.name;
    if (banner.__typename !== 'CategoryBanner') return undefined;
    const allCategories = categories.flatMap((category) => [category, ...category.children]);
    return translate(allCategories.find(({ id }) => id === banner.category?.id)?.names)?.text;
  }

  function openShop(shopId: number | null | undefined) {
    const entry = findShop(shopId);
    navigation.navigate('Shop', {
      shopId: String(shopId),
      discountRatio: entry?.discountRatio ?? undefined,
      walletId: String(walletId),
    });
  }

  /** Selecting a sub-category also selects its parent. */
  function openCategory(id: number) {
    setItemIsLoading(true);
    const parent = categories.find(({ children }) => children.some((child) => child.id === id));
    if (parent?.id) navigateToCategory(parent.id, id);
    else navigateToCategory(id);
    return parent;
  }

  function openBanner(banner: OfferWallBanner) {
    const event = { type: banner.__typename, wallet_id: walletId };
    if (banner.__typename === 'ShopBanner') {
      void track('bannerClicked', { ...event, shop: banner.shop });
      return openShop(banner.shop?.id);
    }
    if (banner.__typename === 'CategoryBanner' && banner.category?.id) {
      const parent = openCategory(banner.category.id);
      const category = banner.category.id;
      return void track('bannerClicked', { ...event, parent_category: parent, category });
    }
    void track('bannerClicked', event);
  }

  return (
    <View {...interactionProps} style={flatViewStyle}>
      <ScrollView
        ref={scrollView}
        testID="tivra-offerwall-carousel"
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToAlignment="start"
        {...dragHandlers}
      >
        {banners.map((banner, index) => (
          <OfferWallShopsCarouselItem
            key={keys[index]}
            item={banner}
            target={getTargetName(banner)}
            index={index}
            maxLength={banners.length}
            onPress={() => openBanner(banner)}
          />
        ))}
      </ScrollView>
      {banners.length > 1 && <View style={styles.button}>{button}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', right: 24, bottom: 8 } });
