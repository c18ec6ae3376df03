import { useNavigation } from '@react-navigation/native';
import { use } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useGetDistributionDetails, type SharedDistribution } from '@/data/distributions';
import { formatMoney } from '@/shared/format';
import { crossCircleIcon } from '@qirv-uikit';
import {
  AmountCard,
  SwipeableItemList,
  SwipeableItemListContext,
  SwipeButton,
  View,
} from '@tivra-uikit';

import { getWalletPicture } from './pictures';
import { useExpiryLabel } from './useExpiryLabel';

type HistoricContentOfferListItemProps = {
  item: SharedDistribution;
  handleCancelShare: (id: number) => void;
};

/** An amount that the user has shared, and can cancel for a while. */
export function HistoricContentOfferListItem({
  item,
  handleCancelShare,
}: HistoricContentOfferListItemProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { amount, labelBadge, walletType } = useGetDistributionDetails(item);
  const expiryLabel = useExpiryLabel();
  const { currentSwipeableRef } = use(SwipeableItemListContext);
  const label = i18n.t('myPaymentsScreen.quickActions.cancelShare');

  function cancel(event: string) {
    void track(event);
    handleCancelShare(item.id);
    currentSwipeableRef?.current?.close();
  }

  return (
    <SwipeableItemList
      swipeable={item.canBeCancelled === true}
      backgroundColor="transparent"
      childrenContainerStyle={{ paddingVertical: 0, backgroundColor: 'transparent' }}
      renderRightActions={() => (
        <View justifyContent="center" paddingHorizontal="100">
          <SwipeButton
            svg={crossCircleIcon}
            aria-label={label}
            onPress={() => cancel('unsharePaymentSwipe')}
          />
        </View>
      )}
    >
      <AmountCard
        testID="tivra-offer-amount-card-container"
        title={item.walletName ?? ''}
        svg={getWalletPicture(walletType)}
        backgroundIconColor="interactiveBackgroundMinor"
        amount={amount ? Number(amount.value) : undefined}
        amountText={formatMoney(amount)}
        tag={labelBadge && i18n.t(labelBadge.label)}
        tagVariant={labelBadge?.variant}
        bottomLabel={expiryLabel(item.endDate)}
        quickActions={
          item.canBeCancelled
            ? [{ label, icon: crossCircleIcon, callback: () => cancel('unsharePaymentPopover') }]
            : undefined
        }
        onPress={() => {
          void track('clickedOfferedPaymentDetails');
          currentSwipeableRef?.current?.close();
          navigation.navigate('OfferDetailModal', { distributionId: String(item.id) });
        }}
      />
    </SwipeableItemList>
  );
}
