import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocalization } from '@/core/localization';
import type { RichText } from '@/i18n/richText';
import { CustomTrans } from '@/shared/components';
import { Icon, SideModal, type SideModalRef, Text, View } from '@tivra-uikit';

interface SummaryModalProps {
  ref: Ref<SideModalRef>;
  title: string;
  illustration: string;
  /** Rendered with its markup. */
  description: RichText;
  ctaLabel: string;
  onPress: () => void;
}

/** A sheet that explains a detail of the order, with an illustration. */
export function SummaryModal({
  ref,
  title,
  illustration,
  description,
  ctaLabel,
  onPress,
}: SummaryModalProps) {
  const { i18n } = useLocalization();
  const isShort = useWindowDimensions().height < 640;
  return (
    <SideModal
      ref={ref}
      primaryLabel={ctaLabel}
      onPrimaryPress={onPress}
      content={
        <View gap="200">
          <View gap="50">
            <Text variant="titleSm" role="heading">
              {title}
            </Text>
            <Text variant="bodyNormalSm" color="neutralForegroundPowerful">
              {i18n.t('summaryTransactionScreen.cardItem.shippingFees.maxiModal.titleDescription')}
            </Text>
          </View>
          <Icon svg={illustration} size={isShort ? 96 : 160} alignSelf="center" />
          <CustomTrans label={description} textStyle={{ fontSize: 16, lineHeight: 22 }} />
        </View>
      }
    />
  );
}
