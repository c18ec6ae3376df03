import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import type { ShopDetail } from '@/data/shops';
import { useWallets } from '@/data/wallets';
import { useOpenLink, usePageFooter } from '@/shared/hooks';
import { ControlPressable, Icon, Text, useTheme, View } from '@tivra-uikit';

import type { EndowmentStackParams } from '../routes';
import { arrow } from './icons';
import { getShopNotice } from './shopNotices';
import { findGoodDeals, type ShopAvailability } from './shopRules';

export interface ShopInformationBannerProps extends ShopAvailability {
  shop: ShopDetail | undefined;
}

/** Replaces the purchase button, and explains why there is none. */
export function ShopInformationBanner({ shop, ...reasons }: ShopInformationBannerProps) {
  const { isNotOffered, isBanned, isUnbuyable } = reasons;
  const { walletId } = useRoute<RouteProp<EndowmentStackParams, 'Shop'>>().params;
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const [openLink] = useOpenLink();
  const { wallets } = useWallets({ fetchPolicy: 'cache-and-network' });
  const goodDeals = findGoodDeals(wallets);
  const notice = getShopNotice(i18n, shop, { ...reasons, hasGoodDeals: goodDeals !== undefined });
  const suggestsGoodDeals = (isUnbuyable || !isBanned) && shop?.soldOutType === 'IN_STOCK';
  const linkedWalletId = isNotOffered
    ? walletId
    : suggestsGoodDeals
      ? goodDeals?.wallet.id
      : undefined;
  const url = shop?.url;

  const onFooterLayout = usePageFooter();

  if (!notice) return null;
  return (
    <View
      testID="tivra-shop-information-banner"
      onLayout={onFooterLayout}
      backgroundColor="neutralBackgroundReverseExtreme"
      borderTopLeftRadius="large"
      borderTopRightRadius="large"
      overflow="hidden"
      maxHeight="60%"
    >
      {/* Large text can exceed the maximum height. */}
      <ScrollView
        style={{ flexGrow: 0 }}
        contentContainerStyle={{
          gap: spacing['100'],
          paddingHorizontal: spacing['200'],
          paddingTop: spacing['300'],
          paddingBottom: bottom + spacing['300'],
        }}
      >
        <Text variant="titleSm" role="heading" color="neutralForegroundReverseBase">
          {notice.title}
        </Text>
        <Text variant="bodyNormalMd" color="neutralForegroundReverseLow">
          {notice.description}
          {notice.hasUrl && !url && i18n.t('shop.informationBanner.withoutUrl')}
          {notice.hasUrl && url && (
            <Text
              variant="bodyNormalMd"
              weight="bold"
              color="neutralForegroundReverseBase"
              onPress={() => void openLink(url, true)}
            >
              {url}
            </Text>
          )}
        </Text>
        {linkedWalletId !== undefined && (
          <ControlPressable
            role="link"
            onPress={() =>
              navigation.navigate('EndowmentStack', {
                screen: 'OfferWall',
                params: { id: String(linkedWalletId) },
              })
            }
            style={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 }}
          >
            <Text variant="bodyPlumpMd" color="neutralForegroundReverseBase">
              {i18n.t(`shop.informationBanner.${isNotOffered ? 'seeOthers' : 'accessToGoodDeals'}`)}
            </Text>
            <Icon svg={arrow} size={16} color="neutralForegroundReverseBase" />
          </ControlPressable>
        )}
      </ScrollView>
    </View>
  );
}
