import type { RefObject } from 'react';

import { useLocalization } from '@/core/localization';
import type { ShopFeeType } from '@/graphql/schema';
import { SideModal, type SideModalRef, Text, View } from '@tivra-uikit';

import { getFeesKind } from './feesKind';

interface FeesBottomModalProps {
  ref: RefObject<SideModalRef | null>;
  feesType?: ShopFeeType | null;
}

/** Explains who pays the fees instead of the user. */
export function FeesBottomModal({ ref, feesType }: FeesBottomModalProps) {
  const { i18n } = useLocalization();
  const kind = getFeesKind(feesType);
  return (
    <SideModal
      ref={ref}
      primaryLabel={i18n.t('summaryTransactionScreen.cardItem.serviceFees.bottomModal.labelCTA')}
      onPrimaryPress={() => ref.current?.close()}
      content={
        <View alignItems="center" gap="100">
          <Text variant="displayLg">🎉</Text>
          <Text variant="titleSm" role="heading">
            {i18n.t(`summaryTransactionScreen.cardItem.${kind}.bottomModal.title`)}
          </Text>
          <Text textAlign="center">
            {i18n.t(`summaryTransactionScreen.cardItem.${kind}.bottomModal.description`)}
          </Text>
        </View>
      }
    />
  );
}
