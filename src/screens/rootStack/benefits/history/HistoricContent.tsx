import { noPrizePool } from '@/assets/illustrations/noPrizePool';
import { nothingShared } from '@/assets/illustrations/nothingShared';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { GenericEmptyState } from '@/shared/components';
import { Button, pressedProps, View } from '@tivra-uikit';

import { DistributionType } from './lists';

type HistoricContentProps = {
  filter: DistributionType;
  setFilter: (filter: DistributionType) => void;
  /** The chosen list is complete and has no entries. */
  isEmpty: boolean;
};

/** The history's filter and empty state. */
export function HistoricContent({ filter, setFilter, isEmpty }: HistoricContentProps) {
  const { i18n } = useLocalization();
  const isReceived = filter === DistributionType.GENERIC;
  const emptyTexts = `genericEmptyState.${isReceived ? 'myPayments' : 'myPaymentsOffer'}` as const;

  function select(chosen: DistributionType, event: string) {
    setFilter(chosen);
    void track(event);
  }

  return (
    <>
      <View flexDirection="row" flexWrap="wrap" gap="100">
        <Button
          variant={isReceived ? 'interactivePrimarySmall' : 'neutralSecondarySmall'}
          {...pressedProps(isReceived)}
          label={i18n.t('benefitsScreen.receivedLabel')}
          onPress={() => select(DistributionType.GENERIC, 'seeReceivedPayments')}
        />
        <Button
          variant={isReceived ? 'neutralSecondarySmall' : 'interactivePrimarySmall'}
          {...pressedProps(!isReceived)}
          label={i18n.t('benefitsScreen.sharedLabel')}
          onPress={() => select(DistributionType.SHARED, 'seeOfferedPayments')}
        />
      </View>
      {isEmpty && (
        <GenericEmptyState
          icon={isReceived ? noPrizePool : nothingShared}
          title={i18n.t(`${emptyTexts}.title`)}
          description={i18n.t(`${emptyTexts}.description`)}
        />
      )}
    </>
  );
}
