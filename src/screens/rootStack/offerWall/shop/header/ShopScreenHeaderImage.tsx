import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import { useTranslationApi } from '@/core/localization';
import type { ShopDetail } from '@/data/shops';
import { Tag, Text, useTheme, View } from '@tivra-uikit';

import { getDiscountLabel } from '../shopRules';
import { ShopLogo } from './ShopLogo';

/** How far the content overlaps the image, which shows behind its rounded corners. */
export const SHEET_OVERLAP = 24;

export interface ShopScreenHeaderImageProps {
  shop: ShopDetail | undefined;
  /** A fraction: 0.2 is 20%. */
  discountRatio?: number;
}

export function ShopScreenHeaderImage({ shop, discountRatio }: ShopScreenHeaderImageProps) {
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const translate = useTranslationApi();
  const caption = translate(shop?.logoDescriptions)?.text;
  const discount = getDiscountLabel(shop, discountRatio);

  return (
    <View minHeight={228}>
      <Image source={Assets.BACKGROUND} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View
        flexDirection="row"
        gap="200"
        paddingHorizontal="200"
        style={{ paddingTop: top + spacing.spacing800, paddingBottom: SHEET_OVERLAP + 16 }}
      >
        <ShopLogo url={shop?.logoUrl} />
        <View flex={1} justifyContent="center" gap="50">
          <Text
            variant="titleLg"
            role="heading"
            aria-level={1}
            // iOS hides the tag if the truncated text has no room for it. That native view is later
            // recycled for another part of the app, even a whole page, which then stays hidden.
            numberOfLines={discount ? undefined : 3}
            ellipsizeMode="tail"
          >
            {shop?.name}
            {discount && '  '}
            {discount && <Tag label={discount} />}
          </Text>
          {!!caption && (
            <Text variant="bodyNormalSm" numberOfLines={1} ellipsizeMode="tail">
              {caption}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}
