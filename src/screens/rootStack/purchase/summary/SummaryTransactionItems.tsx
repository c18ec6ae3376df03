import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { usePurchaseInfos } from '@/data/purchase';
import { ShopPurchaseMode } from '@/graphql/schema';
import { formatMoney } from '@/shared/format';
import {
  BannerCTA,
  Information,
  useIsTextLarge,
  type SideModalRef,
  SkiaShadow,
  Tag,
  TagSize,
  Text,
  View,
} from '@tivra-uikit';

import { splitCards } from './splitCards';
import { SummaryModal } from './SummaryModal';

const MAX_TAGS = 5;

/** What is bought: the shop and its cards. */
export function SummaryTransactionItems() {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const { proposal, shop } = usePurchaseInfos().purchaseInfos;
  const sheet = useRef<SideModalRef>(null);
  const articles = proposal?.articles ?? [];
  const cardsLength = articles.length;
  const isSplit = cardsLength > 1 && shop?.purchaseMode !== ShopPurchaseMode.Quantity;
  const kind = i18n.find(
    'summaryTransactionScreen.shopCardTypeWording',
    shop?.cardTypeWording ?? '',
  );

  const flex = isTextLarge ? undefined : 1;
  return (
    <View gap="400">
      <View flexDirection={isTextLarge ? 'column' : 'row'} gap="200" minHeight={108}>
        <View flex={flex}>
          <SkiaShadow variant="elevated" borderRadius={8}>
            <Image
              source={
                shop?.pictureOfferwallDesktopUrl ??
                Assets.SUMMARY_TRANSACTION_PLACEHOLDER_BANNER_IMAGE
              }
              contentFit="cover"
              style={styles.picture}
            />
          </SkiaShadow>
          {cardsLength > 1 && (
            <View style={styles.badge}>
              <View
                alignItems="center"
                justifyContent="center"
                width={40}
                height={40}
                borderRadius="circle"
                borderWidth={1}
                borderColor="neutralOutlineLow"
                backgroundColor="neutralBackgroundBase"
              >
                <Text variant="titleSm" maxFontSizeMultiplier={1}>{`x${cardsLength}`}</Text>
              </View>
            </View>
          )}
        </View>
        <View flex={flex} gap="50" justifyContent="center">
          <Text variant="bodyPlumpMd">{shop?.name}</Text>
          {kind && (
            <Text variant="bodyNormalSm" color="neutralForegroundPowerful">
              {kind}
            </Text>
          )}
          {shop?.purchaseMode === ShopPurchaseMode.Amount && (
            <View flexDirection="row" flexWrap="wrap" gap="50" marginTop="50">
              {articles.slice(0, MAX_TAGS).map(({ facialPrice }, index) => (
                <Tag
                  key={index}
                  variant="light"
                  size={TagSize.MEDIUM}
                  label={formatMoney(facialPrice) ?? ''}
                />
              ))}
            </View>
          )}
        </View>
      </View>
      {isSplit && (
        <>
          <BannerCTA
            disableShadow
            svg={Information}
            title={i18n.t('summaryTransactionScreen.cardItem.alertVoucherCuttingTitle', {
              cardsLength,
            })}
            description={i18n.t(
              'summaryTransactionScreen.cardItem.alertVoucherCuttingDescription',
              { cardsLength, amount: formatMoney(proposal?.totalFacialAmount) ?? '' },
            )}
            ctaLabel={i18n.t('summaryTransactionScreen.cardItem.alertVoucherCuttingCta')}
            onPress={() => sheet.current?.present()}
          />
          <SummaryModal
            ref={sheet}
            title={i18n.t('summaryTransactionScreen.summaryModal.giftCard.title')}
            illustration={splitCards}
            description={i18n.rich('summaryTransactionScreen.summaryModal.giftCard.description')}
            ctaLabel={i18n.t('summaryTransactionScreen.summaryConditionOfUse.ctaLabel')}
            onPress={() => sheet.current?.close()}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 108, borderRadius: 8 },
  badge: { position: 'absolute', left: 0, right: 0, top: 88, alignItems: 'center' },
});
