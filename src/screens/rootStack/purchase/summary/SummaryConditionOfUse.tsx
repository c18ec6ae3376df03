import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { ShopDetail } from '@/data/shops';
import { useCharacteristics } from '@/shared/components';
import { Card, CaretRight, Icon, SideModal, type SideModalRef, Text, View } from '@tivra-uikit';

interface SummaryConditionOfUseProps {
  conditions: NonNullable<ShopDetail['conditions']>;
}

/** Opens the shop's conditions before the order is paid. */
export function SummaryConditionOfUse({ conditions }: SummaryConditionOfUseProps) {
  const { i18n } = useLocalization();
  const { getShopCondition } = useCharacteristics(conditions);
  const sheet = useRef<SideModalRef>(null);

  function open() {
    void track('seeTermsOfUsePurchaseSummary');
    sheet.current?.present();
  }

  return (
    <>
      <Card onPress={open} contentContainerStyle={styles.row}>
        <Text variant="bodyPlumpMd" numberOfLines={2} flexShrink={1}>
          {i18n.t('summaryTransactionScreen.summaryConditionOfUse.title')}
        </Text>
        <Icon svg={CaretRight} size={20} />
      </Card>
      <SideModal
        ref={sheet}
        primaryLabel={i18n.t('summaryTransactionScreen.summaryConditionOfUse.ctaLabel')}
        onPrimaryPress={() => sheet.current?.close()}
        content={
          <View gap="300">
            <View gap="50">
              <Text variant="titleSm" role="heading">
                {i18n.t('summaryTransactionScreen.summaryConditionOfUse.shopConditionTitle')}
              </Text>
              <Text variant="bodyNormalSm" color="neutralForegroundPowerful">
                {i18n.t('summaryTransactionScreen.summaryConditionOfUse.shopConditionDescription')}
              </Text>
            </View>
            {getShopCondition}
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
});
