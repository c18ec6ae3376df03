import {
  Button,
  pressedProps,
  SwipeableItemListProvider,
  View,
  type AlertModalRef,
} from '@tivra-uikit';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { noPrizePool } from '@/assets/illustrations/noPrizePool';
import { nothingShared } from '@/assets/illustrations/nothingShared';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useNowOf } from '@/core/records';
import { sortGivenAway, sortReceived, type UserDistributions } from '@/data/distributions';
import { GenericEmptyState } from '@/shared/components';

import { CancelShareModal } from './CancelShareModal';
import { HistoricContentListItem } from './HistoricContentListItem';
import { HistoricContentOfferListItem } from './HistoricContentOfferListItem';

export const HISTORIC_PAGE_SIZE = 7;
const TAB_BAR_HEIGHT = 60;

export enum DistributionType {
  GENERIC,
  SHARED,
}

export const receivedOf = ({ dpsAssignedCredits, genericDistributions }: UserDistributions) => [
  ...(dpsAssignedCredits?.items ?? []),
  ...(genericDistributions?.items ?? []),
];
export const givenAwayOf = ({ sharedDistributions }: UserDistributions) =>
  sharedDistributions?.items ?? [];

type HistoricContentProps = {
  userDistributions: UserDistributions;
  /** Counted from 0; each page adds to those before. */
  currentPage: number;
  distributionFilter: DistributionType;
  /** Begins the chosen list at its top. */
  setDistributionFilter: (filter: DistributionType) => void;
};

/** What the user received, or what they gave away. */
export function HistoricContent({
  userDistributions,
  currentPage,
  distributionFilter,
  setDistributionFilter,
}: HistoricContentProps) {
  const { i18n } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const [cancelledId, setCancelledId] = useState<number>();
  const cancelSheet = useRef<AlertModalRef>(null);
  const isReceived = distributionFilter === DistributionType.GENERIC;
  const shown = (currentPage + 1) * HISTORIC_PAGE_SIZE;
  const sortedAt = useNowOf(userDistributions);
  const received = isReceived ? sortReceived(receivedOf(userDistributions), sortedAt) : [];
  const given = isReceived ? [] : sortGivenAway(givenAwayOf(userDistributions), sortedAt);

  function choose(filter: DistributionType, event: string) {
    setDistributionFilter(filter);
    void track(event);
  }

  function askToCancel(id: number) {
    setCancelledId(id);
    cancelSheet.current?.present();
  }

  return (
    <SwipeableItemListProvider>
      <View flexDirection="row" flexWrap="wrap" gap="100">
        <Button
          variant={isReceived ? 'interactivePrimarySmall' : 'neutralSecondarySmall'}
          {...pressedProps(isReceived)}
          label={i18n.t('benefitsScreen.receivedLabel')}
          onPress={() => choose(DistributionType.GENERIC, 'seeReceivedPayments')}
        />
        <Button
          variant={isReceived ? 'neutralSecondarySmall' : 'interactivePrimarySmall'}
          {...pressedProps(!isReceived)}
          label={i18n.t('benefitsScreen.sharedLabel')}
          onPress={() => choose(DistributionType.SHARED, 'seeOfferedPayments')}
        />
      </View>
      <View gap="200" marginTop="250">
        {received.slice(0, shown).map((item) => (
          <HistoricContentListItem key={`${item.__typename}-${item.id}`} item={item} />
        ))}
        {given.slice(0, shown).map((item) => (
          <HistoricContentOfferListItem key={item.id} item={item} handleCancelShare={askToCancel} />
        ))}
        {received.length + given.length === 0 && (
          <GenericEmptyState
            icon={isReceived ? noPrizePool : nothingShared}
            title={i18n.t(
              `genericEmptyState.${isReceived ? 'myPayments' : 'myPaymentsOffer'}.title`,
            )}
            description={i18n.t(
              `genericEmptyState.${isReceived ? 'myPayments' : 'myPaymentsOffer'}.description`,
            )}
          />
        )}
      </View>
      <CancelShareModal
        ref={cancelSheet}
        distributionId={cancelledId}
        bottomOffset={bottom + TAB_BAR_HEIGHT}
      />
    </SwipeableItemListProvider>
  );
}
