import type { Ref } from 'react';
import { ActivityIndicator } from 'react-native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { OPPOSITION_MULTI_FEES, type PurchasedCard } from '@/data/purchasedCards';
import { formatMoney, sub } from '@/shared/format';
import { Link, Text, View, type BottomModalV2Ref } from '@qirv-uikit';

import { BottomModalValidation } from '../BottomModalValidation';
import { useStopCard } from './useStopCard';

const noFee = { value: '0', currency: 'EUR' };

export interface OppositionSheetProps {
  ref: Ref<BottomModalV2Ref>;
  card: PurchasedCard;
}

/** Blocks a lost card, after telling the user the fee. */
export function OppositionSheet({ ref, card }: OppositionSheetProps) {
  const { i18n } = useLocalization();
  const { data, error, loading, refetch } = useCustomQuery(OPPOSITION_MULTI_FEES, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const { stopCard, isStopping } = useStopCard(card, {
    success: i18n.t('oppositionModal.oppositionMessageSuccess'),
    failure: i18n.t('oppositionModal.oppositionMessageError'),
  });
  const fee = data && (data.cardMultiShopOppositionFees ?? noFee);
  return (
    <BottomModalValidation
      ref={ref}
      title={i18n.t('oppositionModal.title')}
      primaryLabel={i18n.t('oppositionModal.primaryLabel')}
      primaryCallback={stopCard}
      loading={isStopping}
      disabledPrimary={!fee}
      secondaryLabel={i18n.t('oppositionModal.secondaryLabel')}
    >
      {fee ? (
        <Costs fee={fee} balance={card.balance && card.balance.currentBalanceAmount} />
      ) : (
        <View marginTop="spacing300" alignItems="center">
          {error && !loading ? (
            <>
              <Text variant="bodyM1">{i18n.t('genericErrorScreen.title')}</Text>
              <Link
                type="primary"
                text={i18n.t('genericErrorScreen.refetchButtonLabel')}
                marginTop="spacing200"
                onPress={() => void refetch().catch(() => undefined)}
              />
            </>
          ) : (
            <ActivityIndicator />
          )}
        </View>
      )}
    </BottomModalValidation>
  );
}

type Money = typeof noFee;

function Costs({ fee, balance }: { fee: Money; balance: Money | null | undefined }) {
  const { i18n } = useLocalization();
  // `null` is a balance of zero; `undefined` means that it could not be read.
  const remaining =
    balance === undefined
      ? undefined
      : formatMoney(sub({ value: balance?.value ?? '0', currency: fee.currency }, fee));
  return (
    <>
      <Text variant="bodyM1" color="grey800" marginTop="spacing200">
        {i18n.t('oppositionModal.content', { oppositionFee: formatMoney(fee) ?? '' })}
      </Text>
      {remaining && (
        <Text variant="bodyM1" weight="bold" marginTop="spacing300">
          {i18n.t('oppositionModal.secondaryContent', { remainingAmount: remaining })}
        </Text>
      )}
    </>
  );
}
